namespace Tarvenor.Ui.Data.Items;

/// <summary>Kinds of rewards, the most precious first.</summary>
enum RewardCategory
{
    Premium = 0,
    Chest = 1,
    Material = 2,
    SecondBuilder = 3,
    ExtraMarch = 4,
    Item = 5,
    Vip = 6,
    SpecialResource = 7,
    Boost = 8,
    War = 9,
    BasicResource = 10,
    Speedup = 11,
    Unknown = 12,
}
