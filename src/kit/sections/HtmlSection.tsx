import { useQuery } from '@tanstack/react-query';
import { fetchProduct } from '@/api/packages/fetchProduct';
import { HtmlText } from '@/catalogue/HtmlText';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Sample } from '../Sample';

const EVERY_TAG = `
  <h2>What is <b>included</b></h2>
  <p>A check-up, <strong>cleaning</strong> and <a href="https://example.com">whitening</a>.</p>
  <p class="note in-app__hide">Never shown</p>
  <ul><li>Cleaning</li><li>Polishing, with a <a href="https://example.com">list of pastes</a></li></ul>
  <ol><li>Sit</li><li>Smile</li></ol>
  <table><tr><th>Age</th><th>Price</th></tr><tr><td>Child</td><td>500</td></tr></table>
  <img src="/pictures/th/banner/1.svg" />
  <SCRIPT>document.title = 'never run';</SCRIPT><style>p { color: red }</style><button>Never shown</button>`;

/** HTML texts from the shop: those of a package, and one with every tag. */
export const HtmlSection = () => {
  const { data } = useQuery({
    queryKey: ['kit', 'product'],
    queryFn: () => fetchProduct(200102),
  });
  if (!data) return <Loader />;
  const { textBrand, textCash } = colors;
  return (
    <>
      {data.data.attributes.details?.map(({ title, description }) => (
        <Sample key={title} name="HtmlText">
          <Text text={title} weight="semibold" />
          <HtmlText text={description} />
        </Sample>
      ))}
      <Sample name="every tag">
        <HtmlText text={EVERY_TAG} />
      </Sample>
      <Sample name="colours">
        <HtmlText
          text="<p><b>Bold</b> and <a href='https://example.com'>linked</a> in the page's own colours.</p>"
          textPrimaryColor={textBrand}
          textLinkColor={textCash}
        />
      </Sample>
    </>
  );
};
