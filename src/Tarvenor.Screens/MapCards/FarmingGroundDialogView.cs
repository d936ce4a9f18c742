/*
 * Runs the card of the selected farming ground or shrine. UpdateContent renews the progress on
 * each event and the rest on all but the one-second tick, then subscribes again to the events that
 * suit the ground's present state. What to show comes from FarmingGroundDialogViewModel, and this
 * class only turns the answers into widget states. Clicks on claim, attack and scout must get
 * through Passes before a setup signal is dispatched; going home and opening a profile do not.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.QuickGuides;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Ui.Screens.MapCards.FarmingGroundDialogViewModel;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>The card of a farming ground, of a shrine, and of a slain monster that is becoming one.</summary>
public sealed class FarmingGroundDialogView : UiServerDrivenView
{
    [Authored] public UiWorldmapEntityImage m_image;
    [Authored] public SceneObject m_texts, m_hint, m_requiredGuardian, m_facts, m_progressContainer;
    [Authored] public Text m_ownerName, m_loot;
    [Authored] public BarPart m_progressBar;
    [Authored] public UiCountdown m_expiresCountdown;
    [Authored] public UiButton m_buttonClaim, m_buttonHome, m_buttonScout, m_buttonAttack, m_buttonPlayerProfile;
    [Authored] public QuickGuideButton m_quickguideResourceButton, m_quickguideShrineButton;

    [Inject] public FarmingGroundDialogViewModel ViewModel { get; set; }
    [Inject] public UiSetupArmySignal SetupArmySignal { get; set; }
    [Inject] public UiSetupSpySignal SetupSpySignal { get; set; }
    [Inject] public UiRecallMarchSignal RecallMarchSignal { get; set; }
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }
    [Inject] public MarchLoadRequests LoadRequests { get; set; }

    static IFarmingGroundDataProvider Grounds => Data.FarmingGroundDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Comes before the tick check because remaining time and loot change each second while the
        // player gathers.
        ShowProgress();
        if (updateType == UiLogicEventType.OneSecondUpdate) return;
        // The loot and progress shown here belong to the player's own march, so its data is
        // requested only when he occupies the ground.
        if (Grounds.IsOccupiedBySelf()) LoadRequests.RequestOccupier(Grounds.GetId());
        ShowGround(Grounds.GetFarmingGroundResourceType());
        ShowButtons();
        // Chosen anew after each full refresh, since the ground may have been occupied or left:
        // the tick is needed only while the player gathers.
        UpdateEventType(ViewModel.GetEventType());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The && opens the army setup only if the check passes; otherwise the click returns false.
        // Claiming and attacking differ in when their buttons show, not in what they do.
        m_buttonClaim.SetClickCallback(_ => Passes(isSpying: false) && SetupArmy());
        m_buttonAttack.SetClickCallback(_ => Passes(isSpying: false) && SetupArmy());
        m_buttonScout.SetClickCallback(_ => Passes(isSpying: true) && SetupSpy());
        m_buttonHome.SetClickCallback(OnHome);
        m_buttonPlayerProfile.SetClickCallback(OnPlayerProfile);
    }

    /// <summary>The resource is invalid for a slain monster that leaves no shrine; the card is then empty.</summary>
    void ShowGround(UiResourceType resource)
    {
        bool isShrine = resource == UiResourceType.Worship;
        // Hides the card's body, and with it the hint, guardian, facts and progress, whatever the
        // lines below set for them.
        m_texts.SetActive(resource != UiResourceType.Invalid);
        if (resource != UiResourceType.Invalid) m_image.SetFarmingGroundType(resource);
        else m_image.Clear();
        m_hint.SetActive(ViewModel.ShouldShowHint());
        // The guardian is named only at a shrine that already stands, not at one that is still
        // spawning.
        m_requiredGuardian.SetActive(isShrine && !Grounds.IsSpawningShrine());
        m_facts.SetActive(ViewModel.ShouldShowCountdown());
        m_expiresCountdown.EndTime = Grounds.GetExpiresAt();
        m_quickguideShrineButton.SceneObject.SetActive(isShrine);
        m_quickguideResourceButton.SceneObject.SetActive(!isShrine);
        m_ownerName.Color = ViewModel.GetFlagColorSetup() switch
        {
            FlagColorSetup.Ally => Theme.Of(Relation.Ally),
            FlagColorSetup.Hostile => Theme.Of(Relation.Hostile),
            _ => Grounds.IsNotOccupied() ? Theme.Positive : Theme.Of(Relation.Own),
        };
    }

    void ShowProgress()
    {
        m_progressContainer.SetActive(ViewModel.ShouldShowProgress());
        // Without own gathering there is nothing to fill in, so the hidden bar and loot keep their
        // old values.
        if (!ViewModel.ShouldShowProgress()) return;
        ViewModel.GetProgress(out int seconds, out float fraction);
        m_progressBar.Value = fraction;
        m_progressBar.Caption!.Value = UiTextTools.FormatRemainingTime(seconds, twoParts: true);
        ViewModel.GetCollectedLoot(out long current, out long total);
        m_loot.Value = UiTextTools.FormatXofY(UiTextTools.FormatResourceValue(current), UiTextTools.FormatResourceValue(total));
    }

    void ShowButtons()
    {
        m_buttonClaim.SceneObject.SetActive(ViewModel.ShouldShowClaimButton());
        m_buttonHome.SceneObject.SetActive(ViewModel.ShouldShowHomeButton());
        m_buttonAttack.SceneObject.SetActive(ViewModel.ShouldShowAttackButton());
        m_buttonScout.SceneObject.SetActive(ViewModel.ShouldShowScoutButton());
        // Shown for any occupant, the player himself included, so OnPlayerProfile has an occupant
        // whose id it can send.
        m_buttonPlayerProfile.SceneObject.SetActive(!Grounds.IsNotOccupied());
    }

    /// <summary>If it returns false, the player has been told why, or is being asked to give up his shield.</summary>
    bool Passes(bool isSpying)
    {
        // Turns the view model's verdict into a message and a yes or no. The shield case has a
        // guard: with isSpying true it does not match, ShieldActive reaches the default and the
        // spy may go.
        switch (ViewModel.IsAttackOrSpyPossible())
        {
            case PlunderErrorType.OccupiedByAlly:
                MessageBox?.ShowInfo("base.errors.title_farminground_occupiedByAlly", "base.errors.body_farminground_occupiedByAlly");
                return false;
            case PlunderErrorType.OutOfRange:
                MessageBoxTools.ShowOutOfMarchRange();
                return false;
            case PlunderErrorType.ShieldActive when !isSpying:
                // Returns false for now; SetupArmy is handed over as the callback, so the army
                // setup can still open after the player's answer.
                MessageBoxTools.ShowAttackShieldActiveWarning(_ => SetupArmy(), Data.StateModel);
                return false;
            // The one refusal without a message.
            case PlunderErrorType.NoFarmingGroundSelected:
                return false;
            default:
                return true;
        }
    }

    /// <summary>
    /// Serves both as the last step of a click and as the callback of the shield warning. The plain
    /// march is selected first because the signal carries no data.
    /// </summary>
    bool SetupArmy()
    {
        SelectionModel.SelectPlainMarch();
        SetupArmySignal.Dispatch();
        return true;
    }

    bool SetupSpy()
    {
        SetupSpySignal.Dispatch();
        return true;
    }

    bool OnHome(UiButton button)
    {
        // The dialog closes even if no ground is selected any more; only the recall is left out
        // then.
        if (Grounds.GetSelectedFarmingGround() is { } ground) RecallMarchSignal.Dispatch(ground);
        DialogManager?.CloseCurrent(DialogType.FarmingGround);
        return true;
    }

    bool OnPlayerProfile(UiButton button)
    {
        OpenPlayerProfileSignal.Dispatch(Grounds.GetOccupantId());
        return true;
    }
}
