namespace Data;

/// <summary>The languages of the texts.</summary>
public enum EnLanguageType
{
    None = 0,
    ZH = 1,
    HK = 2,
    EN = 3,
    KR = 4,
    JP = 5,
}
