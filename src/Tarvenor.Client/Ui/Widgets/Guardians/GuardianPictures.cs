using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Guardians;

/// Shows the fixed pictures of guardians in images made by `Parts.Icon`.
public static class GuardianPictures
{
    public static void ShowLevelBadge(this Image image, UiGuardianRarity rarity) => image.Show(rarity switch
    {
        UiGuardianRarity.Legendary => "guardiantype/badge_legendary",
        UiGuardianRarity.Epic => "guardiantype/badge_epic",
        _ => "guardiantype/badge_common",
    });

    /// Elemental guardians show their element.
    public static void ShowGuardianType(this Image image, string guardianId)
    {
        var guardians = UiView.Data.GuardianDataProvider;
        var type = guardians.GetGuardianType(guardianId);
        if (type == UiGuardianType.None) return;
        image.Show(type == UiGuardianType.Elemental ? $"guardiantype/{type}_{guardians.GetGuardianElementalType(guardianId)}" : $"guardiantype/{type}");
    }
}
