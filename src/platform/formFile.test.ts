/*
 * Puts a picked file through React Native's real form class and Expo's real conversion into a
 * multipart body; only the file system is mocked. A part that the conversion couldn't read would
 * fail here.
 */
import { appendFile } from './formFile';

jest.mock('expo-file-system', () => ({
  File: function (uri: string) {
    return { bytes: async () => new TextEncoder().encode(`bytes of ${uri}`) };
  },
}));

test('the phone sends a picked file as a part with its name, type and bytes', async () => {
  const PhoneForm = jest.requireActual('react-native/Libraries/Network/FormData').default;
  jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneForm);
  const { convertFormDataAsync } = jest.requireActual('expo/src/winter/fetch/convertFormData');
  const form = new PhoneForm();
  await appendFile(form, 'image_path', { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' });

  // A fixed boundary lets the whole body be compared; the last empty string follows the closing
  // line break.
  const { body } = await convertFormDataAsync(form, 'edge');
  expect(new TextDecoder().decode(body).split('\r\n')).toEqual([
    '--edge',
    'content-disposition: form-data; name="image_path"; filename="a.jpg"',
    'content-type: image/jpeg',
    '',
    'bytes of file:///a.jpg',
    '--edge--',
    '',
  ]);
});
