/*
 * Builds a popup with three blocks in one panel: a scrolling list of modifier sources, the room
 * for fortifications, and the sum that leads to a total statistic. Fill creates all three, leaves
 * their values empty and hands the references to UiParadeGroundPopup. None is hidden here, so
 * showing the right one is up to that component.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Modifiers;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Builds the popup that explains one number of the parade ground.</summary>
[SceneBuilder("Overlay.ParadeGroundPopup")]
sealed class ParadeGroundPopupScene() : OverlayScene("base.title.ParadeGround")
{
    protected override void Fill(SceneObject window, PanelPart panel)
    {
        var popup = window.Add<UiParadeGroundPopup>();
        popup.m_headline = panel.Title;
        popup.m_elementalIcon = panel.Head.Icon("modifier/MODIFIER_TROOP_ELEMENTAL_FORCE", Theme.Row56);

        var scroll = panel.Content.List(Theme.Tight);
        var rows = scroll.Content!.SceneObject;
        // Only one row is built, and the list receives it as its entry. Its frame is the whole
        // scroll area, not just the rows inside.
        var row = ModifierSourceRow.Build(rows);
        var entry = row.Add<UiParadeGroundPopupGenericEntry>(e => e.m_row = row);
        popup.m_genericList = rows.Add<UiParadeGroundPopupGenericList>(l =>
        {
            l.m_entry = entry;
            l.m_frame = scroll.SceneObject;
        });

        popup.m_maxFortificationsList = panel.Content.Column(0, name: "Room");
        // The texts are told apart by position alone: first the Stronghold's value, then the
        // total.
        popup.m_maxFortificationsTexts =
        [
            popup.m_maxFortificationsList.Stat(UiTextTools.GetBuildingName(UiBuildingType.Stronghold), "").Value,
            Stat(popup.m_maxFortificationsList, "base.parade.total"),
        ];

        popup.m_totalStatsList = panel.Content.Column(0, name: "Total");
        popup.m_statSumText = Stat(popup.m_totalStatsList, "base.parade.without_bonus");
        popup.m_modifierSumText = Stat(popup.m_totalStatsList, "base.label.bonus");
        // Keeps the whole StatPart, where the neighbouring lines keep only the value text, so the
        // Stat helper below does not fit.
        popup.m_guardianStat = popup.m_totalStatsList.Stat(UiTextTools.Localize("base.parade.city_guardian"), "");
        popup.m_totalStatText = Stat(popup.m_totalStatsList, "base.parade.total");
        // Called last so that the close button lands below the three blocks.
        panel.ClosesOnClick();
    }

    static Text Stat(SceneObject column, string key) => column.Stat(UiTextTools.Localize(key), "").Value;
}
