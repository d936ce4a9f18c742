/*
 * Shows the rewards handed over in the dialog's context and plays the level-up sound when
 * listeners are added. The claim button sends no request and only decides which dialog comes next.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>Presents the rewards of the forge's new level. The server has granted them already.</summary>
public sealed class UiForgeLevelUpgradeOverlay : UiServerDrivenView
{
    [Authored] public UiRewardList m_rewards;
    [Authored] public UiButton m_claimButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (LocalContext is ForgeLevelUpgradeOverlayContext context) m_rewards.SetRewards(context.Rewards);
    }

    protected override void AddListeners() => GameSounds.Play(GameSound.LevelUp);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_claimButton.SetClickCallback(OnBtClaim);
    }

    bool OnBtClaim(UiButton button)
    {
        // With the forge still selected, its Info dialog replaces this one and every other.
        // Otherwise only this dialog closes.
        if (SelectionModel.BuildingType == UiBuildingType.Forge) DialogManager?.OpenByType(DialogType.Info, closeOthers: true, overrideAddToHistory: false);
        else DialogManager?.CloseCurrent(DialogType.ForgeLevelUpgradeOverlay);
        return true;
    }
}
