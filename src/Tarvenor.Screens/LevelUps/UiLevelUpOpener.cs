using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Ui.Framework.Dialogs.DialogType;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>Opens the celebration when the palace or the forge has gained a level, once the player is in the city and busy with no other window.</summary>
public sealed class UiLevelUpOpener : UiServerDrivenView
{
    int m_palaceLevel, m_forgeLevel;
    bool m_isPalaceDue, m_isForgeDue;

    [Inject] public ApplicationModel Application { get; set; }

    /// <summary>The panel of a building, which only shows its state, may give way.</summary>
    bool IsPlayerFree => Application.InsideCity && !Application.InSceneTransition && Ingame is not { TutorialStepActive: true }
        && DialogManager?.GetCurrentDialogType() is Invalid or CreateBuilding or Upgrade or Upgrading or ProductionInfo or Info
        && OverlayStack is { IsEmpty: true } && MessageBox is { Box.IsOpen: false } && !SelectionModel.IsInMoveMode;

    /// <summary>Only a rise by one level counts. A jump is a login or a developer's command, and brings no rewards.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_isPalaceDue |= HasRisen(UiBuildingType.Palace, ref m_palaceLevel);
        m_isForgeDue |= HasRisen(UiBuildingType.Forge, ref m_forgeLevel);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.BuildingData);
    }

    protected override void OnFrame()
    {
        if (m_isPalaceDue && OverlayStack?.IsOpen(OverlayType.PalaceUpgrade) == true) m_isPalaceDue = false;        // the tutorial celebrates it, too
        if (!m_isPalaceDue && !m_isForgeDue || !IsPlayerFree) return;
        if (m_isPalaceDue)
        {
            m_isPalaceDue = false;
            OverlayStack!.Push(OverlayType.PalaceUpgrade, null);
            return;
        }
        m_isForgeDue = false;
        if (Data.StartupDataModel.GetForgeRewards(m_forgeLevel) is { Count: > 0 } rewards)
            DialogManager!.OpenWithParameters(DialogType.ForgeLevelUpgradeOverlay, new ForgeLevelUpgradeOverlayContext(rewards),
                closeOthers: true, overrideAddToHistory: false);
    }

    static bool HasRisen(UiBuildingType building, ref int known)
    {
        int before = known;
        known = Data.BuildingDataProvider.GetCurrentMandatoryBuildingLevel(building);
        return before > 0 && known == before + 1;
    }
}
