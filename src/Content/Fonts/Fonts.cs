namespace Content;

/// <summary>Packs the fonts: one each for titles and texts, and one for each Asian language, since the same character looks different in each.</summary>
public static class Fonts
{
    private const string Family = "@expo-google-fonts/";

    public static void Pack(PackOutput output)
    {
        Add("font/title", "lilita-one/400Regular/LilitaOne_400Regular.ttf");
        Add("font/text", "nunito/800ExtraBold/Nunito_800ExtraBold.ttf");
        Add("font/chinese", "noto-sans-sc/800ExtraBold/NotoSansSC_800ExtraBold.ttf");
        Add("font/hong-kong", "noto-sans-hk/800ExtraBold/NotoSansHK_800ExtraBold.ttf");
        Add("font/japanese", "noto-sans-jp/800ExtraBold/NotoSansJP_800ExtraBold.ttf");
        Add("font/korean", "noto-sans-kr/800ExtraBold/NotoSansKR_800ExtraBold.ttf");

        void Add(string address, string file) => output.Add(address, "font", "ttf", File.ReadAllBytes(Project.PackageFile(Family + file)));
    }
}
