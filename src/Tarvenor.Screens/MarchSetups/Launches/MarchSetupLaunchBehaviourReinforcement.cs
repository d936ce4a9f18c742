/*
 * Sends troops to an ally's city and watches the city while the screen is open. Changes of the
 * reinforcement data and of the march data both lead to OnReinforcementsUpdated, which reports
 * success and closes once the player is reinforcing the ally, or reports failure and closes once
 * he cannot. A refusal for lack of room requests new data about the city instead of closing.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>Helps to defend an ally's city. The screen closes as soon as the city takes no more troops of the player.</summary>
public sealed class MarchSetupLaunchBehaviourReinforcement : MarchSetupLaunchBehaviourBase
{
    [Inject] public IReinforcementsService ReinforcementService { get; set; }
    [Inject] public ReinforcementInfoUpdatedSignal ReinforcementInfoUpdatedSignal { get; set; }
    [Inject] public ExtendedMarchModelChangedSignal MarchModelChangedSignal { get; set; }

    static UiReinforcementsSelectionData Ally => SelectionModel.ReinforcementsSelectionData;

    protected override void AddListeners()
    {
        ReinforcementInfoUpdatedSignal.AddListener(OnReinforcementsUpdated);
        MarchModelChangedSignal.AddListener(OnReinforcementsUpdated);
    }

    protected override void RemoveListeners()
    {
        ReinforcementInfoUpdatedSignal.RemoveListener(OnReinforcementsUpdated);
        MarchModelChangedSignal.RemoveListener(OnReinforcementsUpdated);
    }

    protected override void StartMarchPreConditionsChecked()
    {
        var target = ViewModel.Target;
        var (troops, guardian, shield) = (AppliedTroops(), AppliedGuardianUniqueId(), State.ShieldLossConfirmed);
        Send(march => march.SendArmy(target.Id, troops, guardian, target.Type, shield, 0, UiResourceType.Invalid, UiMarchType.Reinforcement));
    }

    /// <summary>The city may have room for fewer troops.</summary>
    protected override bool ClosesAfter(UiMarchErrorType error)
    {
        if (error != UiMarchErrorType.ReinforcementCapacityExceeded) return base.ClosesAfter(error);
        // Asks for the city's current state and keeps the screen open, so that the player can try
        // again with a smaller army.
        ReinforcementService.RequestReinforcementInfo(Ally.PlayerId);
        return false;
    }

    void OnReinforcementsUpdated()
    {
        // Tested before the room in the city, so that a player whose troops already count there
        // gets a success even if the city takes no more of them.
        if (Ally.IsValid && Data.ReinforcementsDataProvider.AlreadyReinforcingPlayer(Ally.PlayerId)) InformMarchSentSuccess(closeDialog: true, goBack: false);
        else if (!Ally.IsValid || !Data.ReinforcementsDataProvider.CanReinforcePlayer(Ally.PlayerId)) InformMarchSentFail(closeDialog: true);
    }
}
