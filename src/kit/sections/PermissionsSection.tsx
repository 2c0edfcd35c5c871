import { useRef, useState } from 'react';
import { PermissionLocationModal } from '@/device/permissions/PermissionLocationModal';
import { PermissionNotificationsModal } from '@/device/permissions/PermissionNotificationsModal';
import type { PermissionSwitchRef } from '@/device/permissions/PermissionSwitch';
import { requestCameraPermission } from '@/device/permissions/requestCameraPermission';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { Sample } from '../Sample';

export const PermissionsSection = () => {
  const location = useRef<PermissionSwitchRef>(null);
  const notices = useRef<PermissionSwitchRef>(null);
  const [answer, setAnswer] = useState('');

  return (
    <>
      <Sample name="location sheet">
        <Button text="Location" onPress={() => location.current?.open()} />
        <PermissionLocationModal ref={location} onRefetch={() => setAnswer('asked')} />
      </Sample>
      <Sample name="notices sheet">
        <Button text="Notices" onPress={() => notices.current?.open()} />
        <PermissionNotificationsModal ref={notices} onRefetch={() => setAnswer('asked for notices')} />
      </Sample>
      <Sample name="camera, asked for at a press">
        <Button text="Camera" onPress={async () => setAnswer(String(await requestCameraPermission()))} />
      </Sample>
      <Text text={`Answer: ${answer}`} />
    </>
  );
};
