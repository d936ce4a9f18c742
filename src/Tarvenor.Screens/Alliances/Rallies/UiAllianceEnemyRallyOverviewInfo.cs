/*
 * Fills the card of one hostile rally and keeps its march countdown running. Every update sets the
 * remaining time, while the leader's name, picture and troops are read again for updates other
 * than the one-second tick. A click stores the rally's march as the selected one and opens the
 * marches overlay. All of this is skipped while RallyId is negative.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>A rally of enemies against a building of the alliance. A click shows the known details of its march.</summary>
public sealed class UiAllianceEnemyRallyOverviewInfo : UiAllianceRallyOverviewInfoBase
{
    [Authored] public FacePart m_playerProfileImage;
    [Authored] public Text m_playerNameText, m_troopsText;
    [Authored] public UiTimeFormatter m_remainingTimeFormatter;
    [Authored] public UiButton m_backgroundButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (RallyId < 0) return;
        if (updateType != OneSecondUpdate) UpdateRallyData();
        // The countdown belongs to the march to the target; in every other state the formatter
        // gets 0 instead of the time until launch.
        m_remainingTimeFormatter.RemainingSeconds =
            Rallies.GetRallyState(RallyId) == UiRallyState.OnWayToTarget ? Rallies.GetRemainingMarchDuration(RallyId) : 0;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_backgroundButton.SetClickCallback(OnClick);
        UpdateEventType(RallyData | OneSecondUpdate);
    }

    void UpdateRallyData()
    {
        Rallies.GetInitiatorInfo(RallyId, out _, out string? name, out int avatar, out _);
        Rallies.GetInitiatorAllianceInfo(RallyId, out _, out string tag);
        Rallies.GetTroopCapacity(RallyId, out long troops, out _);
        m_playerProfileImage.Show($"avatar_{avatar}", Theme.Of(Relation.Hostile));
        m_playerNameText.Value = UiTextTools.FormatPlayerName(tag, name);
        m_troopsText.Value = $"{UiTextTools.FormatTroopAmount(troops)} {UiTextTools.Localize(LOCA_KEY_TROOPS, count: (int)troops)}";
    }

    bool OnClick(UiButton button)
    {
        if (RallyId < 0) return false;
        // The march is selected before the overlay is pushed, so the selection is already in place
        // when the overlay opens.
        SelectionModel.SetSelectedMarchId(Rallies.GetRallyMarchId(RallyId));
        OverlayStack?.Push(OverlayType.AffairsMarches, null);
        return true;
    }
}
