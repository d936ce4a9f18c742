using Tarvenor.Ui.Data.Buildings;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>How many buildings of a type a palace level allows, and how many the level before did.</summary>
readonly record struct PalaceUnlocks(UiBuildingType Type, int Before, int Now)
{
    /// <summary>The types of which this palace level allows more than the one before, new types first.</summary>
    public static IEnumerable<PalaceUnlocks> At(IBuildingDataProvider buildings, int palaceLevel) => palaceLevel < 2 ? [] : Enum.GetValues<UiBuildingType>()
        .Select(type =>
            new PalaceUnlocks(type, buildings.GetMaxAmountForPalaceLevel(type, palaceLevel - 1), buildings.GetMaxAmountForPalaceLevel(type, palaceLevel)))
        .Where(more => more.Now > more.Before).OrderBy(more => more.Before);
}
