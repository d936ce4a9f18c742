/*
 * Fills the floaters slot of the HUD with two floating buttons, one for the city guardian and one
 * made by GuardianReadyFloater. AddTo is the entry point. CityGuardian creates its floater and
 * then completes the component's fields, using Sign for the three state icons.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Adds the buttons of the city guardian, and of a guardian that can be summoned or evolve.</summary>
sealed class GuardianFloatersBuilder : IHudPiece
{
    const float SIGN = 36;

    public HudSlot Slot => HudSlot.Floaters;
    public int Order => 0;

    public void AddTo(SceneObject parent)
    {
        CityGuardian(parent);
        var ready = parent.GuardianReadyFloater();
        ready.m_showWhenDialogOpen = false;
    }

    static void CityGuardian(SceneObject parent)
    {
        var floater = parent.Floater<UiCityGuardianFloater>("item/icon_missing", "City guardian");
        // Inactive children are searched too, so the picture is found even while it is switched
        // off.
        var picture = floater.GetInChildren<Image>(inactive: true)!;
        floater.m_showWhenDialogOpen = false;
        floater.m_icon = picture.Transform.Parent!.Add<UiIcon>(icon => icon.m_image = picture);
        floater.m_rarityFrame = floater.SceneObject.GuardianColor(floater.m_caption!);
        floater.m_capturedOverlay = Sign(floater.SceneObject, "guardianstate/Captured");
        floater.m_sacrificedOverlay = Sign(floater.SceneObject, "guardianstate/Sacrificed");
        floater.m_onAMarchOverlay = Sign(floater.SceneObject, "task/March");
    }

    static SceneObject Sign(SceneObject floater, string icon)
    {
        var sign = floater.Icon(icon, SIGN).Transform.Parent!.SceneObject;
        // The three signs get the same anchors, offset and size. They lie on the same spot, so two
        // active at once would overlap.
        sign.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-8, 4), new(SIGN));
        sign.SetActive(false);
        return sign;
    }
}
