/*
 * Restyles one skin whenever a building is selected and whenever the component is enabled. Both
 * paths end in `UpdateStyle`, which reads the selected slot from the selection model, finds the
 * building there and maps its temple side to a style.
 */
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Applies a style by the temple to whose side of the city the selected building belongs.</summary>
public sealed class UiStyleByTempleSide : UiSelectedBuildingListener
{
    [Inject] public BuildingSlotModel BuildingSlots { get; set; }

    [Authored] public UiStyle? m_styleWar, m_styleWealth, m_styleProtection, m_stylePalace, m_styleDefault;
    [Authored] public UiSkin m_target;

    public void UpdateStyle()
    {
        // With no building in the selected slot, the skin keeps its last style.
        if (BuildingSlots.GetBuilding(SelectionModel.BuildingSlotId).OrNone() is not { } building) return;
        var style = building.m_templeSide switch
        {
            UiBuildingType.Palace => m_stylePalace,
            UiBuildingType.TempleOfWar => m_styleWar,
            UiBuildingType.TempleOfProtection => m_styleProtection,
            UiBuildingType.TempleOfWealth => m_styleWealth,
            _ => m_styleDefault,
        };
        // A side whose style is unset also changes nothing; it does not fall back to
        // `m_styleDefault`.
        if (style != null) m_target.SetStyle(style);
    }

    protected override void OnBuildingSelected(int slot, BuildingPickMode pickMode) => UpdateStyle();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateStyle();
    }
}
