using Tarvenor.Ui.Data.Buildings;

namespace Tarvenor.Ui.Screens.Buildings;

/// More buildings of a type, for a higher palace.
readonly record struct PalaceUnlocks(UiBuildingType Type, int Before, int Now)
{
    /// What this level of the palace allows and the one before did not, new types first.
    public static IEnumerable<PalaceUnlocks> At(IBuildingDataProvider buildings, int palaceLevel) => palaceLevel < 2 ? [] : Enum.GetValues<UiBuildingType>()
        .Select(type =>
            new PalaceUnlocks(type, buildings.GetMaxAmountForPalaceLevel(type, palaceLevel - 1), buildings.GetMaxAmountForPalaceLevel(type, palaceLevel)))
        .Where(more => more.Now > more.Before).OrderBy(more => more.Before);
}
