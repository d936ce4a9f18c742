namespace Tarvenor.Frame.Locales;

/// <summary>The languages of the game. File names and stored settings contain these names.</summary>
public enum Locale
{
    de_DE = 0,
    en_US = 1,
    es_ES = 2,
    fr_FR = 3,
    it_IT = 4,
    pl_PL = 5,
    pt_PT = 6,
    ru_RU = 7,
    cs_CZ = 8,
    None = 9,
}
