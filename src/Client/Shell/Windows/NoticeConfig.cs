/*
 * Carries the downloaded announcement to NoticeWnd, which shows the text for the current language.
 */
namespace Client;

/// <summary>The announcement of the title page, in every language.</summary>
public sealed class NoticeConfig
{
    public string ContentZH = "", ContentHK = "", ContentEN = "", ContentKR = "", ContentJP = "";

    /// <summary>
    /// Languages without a case get English, but an empty translation is returned as it is.
    /// </summary>
    public string GetContent(EnLanguageType language) => language switch
    {
        EnLanguageType.ZH => ContentZH,
        EnLanguageType.HK => ContentHK,
        EnLanguageType.KR => ContentKR,
        EnLanguageType.JP => ContentJP,
        _ => ContentEN,
    };
}
