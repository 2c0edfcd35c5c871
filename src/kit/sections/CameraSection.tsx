import { Image } from 'expo-image';
import { useState } from 'react';
import { View } from 'react-native';
import { PhotoCamera } from '@/device/camera/PhotoCamera';
import { Button } from '@/elements/Button';

/** Takes a photo and shows it. */
export const CameraSection = () => {
  const [uri, setUri] = useState<string>();
  if (uri) {
    return (
      <View style={{ flex: 1, gap: 16, padding: 16 }}>
        <Image source={{ uri }} alt="photo" style={{ width: '100%', aspectRatio: 1 }} />
        <Button text="Again" onPress={() => setUri(undefined)} />
      </View>
    );
  }
  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      <PhotoCamera onBack={() => setUri(undefined)} onCaptureImage={(image) => setUri(image.uri)} />
    </View>
  );
};
