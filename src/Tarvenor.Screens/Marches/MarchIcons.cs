/*
 * Show decides in three steps: whether the icon is visible at all, which sprite it gets, and
 * whether it is mirrored. NameOf supplies the sprite's name from the type of march, unless the
 * march needs attention.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>The arrow beside a march. It points right on the way out and left on the way to the player's city.</summary>
static class MarchIcons
{
    /// <summary>Hides the icon for marches that are neither the player's nor come to him.</summary>
    public static void Show(Image picture, IUiMarchSpecialization march)
    {
        bool isRally = march.MarchType is UiMarchType.RallyAttack or UiMarchType.RallySupport;
        // The parent is switched and not the picture, so whatever surrounds the picture disappears
        // with it.
        var place = picture.Transform.Parent!.SceneObject;
        // Rally marches are shown even if the provider does not know them.
        place.SetActive(isRally || !UiView.Data.AffairMarchDataProvider.IsUnknownMarch(march.MarchId));
        if (!place.ActiveSelf) return;
        bool isIncoming = UiView.Data.IncomingReportsDataProvider.HasCurrentId(march.MarchId);
        picture.Sprite = Art.Icon($"march/{(march.IsAttentionNeeded ? "m_marchIconExclamationMark" : NameOf(march.WmMarchType, isIncoming))}");
        bool isHomeward = isIncoming || march.MarchType is UiMarchType.Returning or UiMarchType.ReturningEspionage;
        // A scale of -1 mirrors the arrow, for example for a returning march. The exclamation mark
        // keeps 1, as it would be wrong when mirrored.
        picture.Transform.LocalScale = new(isHomeward && !march.IsAttentionNeeded ? -1 : 1, 1, 1);
    }

    /// <summary>
    /// Only the first group looks at isIncoming; types not named get the orange arrow.
    /// </summary>
    static string NameOf(WmMarchType type, bool isIncoming) => type switch
    {
        WmMarchType.Occupier or WmMarchType.ReturningGuardian or WmMarchType.Farm or WmMarchType.ReturningFarm =>
            isIncoming ? "m_marchIconArrowOrange" : "m_marchIconArrowBlue",
        WmMarchType.RallyAttack or WmMarchType.RallySupport => "m_marchIconArrowRally",
        WmMarchType.Trade or WmMarchType.ReturningTrade => "m_marchIconArrowGreen",
        WmMarchType.Reinforcement or WmMarchType.ReturningReinforcement => "m_marchIconReinforcement",
        WmMarchType.Construct or WmMarchType.ReturningConstruct or WmMarchType.Garrison or WmMarchType.ReturningGarrison
            or WmMarchType.Repair or WmMarchType.ReturningRepair => "m_marchIconArrowBlue",
        _ => "m_marchIconArrowOrange",
    };
}
