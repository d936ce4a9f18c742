using Tarvenor.CityScene.Guardians;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Shows the fixed pictures of guardians in images that were built with one of them.</summary>
public static class GuardianPictures
{
    static GuardianGfxManager Gfx => GfxManager.Instance.m_guardianGfxManager;

    public static void ShowLevelBadge(this Image image, UiGuardianRarity rarity) => image.Sprite = Gfx.GetLevelSprite(rarity);

    /// <summary>Elemental guardians show their element.</summary>
    public static void ShowGuardianType(this Image image, string guardianId)
    {
        var guardians = UiView.Data.GuardianDataProvider;
        Gfx.SetGuardianTypeIcon(guardians.GetGuardianType(guardianId), guardians.GetGuardianElementalType(guardianId), image);
    }
}
