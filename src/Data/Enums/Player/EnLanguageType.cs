namespace Data;

/// <summary>The languages of the texts.</summary>
public enum EnLanguageType
{
    None = 0,

    /// <summary>Simplified Chinese.</summary>
    ZH = 1,

    /// <summary>Traditional Chinese.</summary>
    HK = 2,
    EN = 3,
    KR = 4,
    JP = 5,
}
