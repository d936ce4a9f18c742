/*
 * Stores one alliance power and works out from its state before and after which event to announce.
 * Deleting goes straight to the model and announces nothing here.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Model.DivinePowers;

/// <summary>Stores or removes one of the alliance's powers, and announces that its research has started or that it is fully funded.</summary>
public sealed class DivinePowersDataModelAllianceDivinePowerUpdateCommand : DivinePowersModelCommand
{
    [Inject] public Resp.ActiveAllianceDivinePower DivinePower { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowerData { get; set; }
    [Inject] public AllianceDivinePowerDonationCompletedSignal DonationCompletedSignal { get; set; }
    [Inject] public AllianceDivinePowerResearchStartedSignal ResearchStartedSignal { get; set; }

    protected override void Save()
    {
        if (DivinePower.divinePower?.id is not { } id) return;
        var group = DivinePowerData.GetGroup(id);
        // Must be read before the model is updated, since the provider would otherwise report the
        // new state twice and no flag would count as gained.
        var before = DivinePowerData.GetDivinePowerState(id, group);
        Model.Update(DivinePower);
        // Keeps the flags that are set now but were not before, so a repeated message announces
        // nothing. If both flags are gained at once, only the start of research is announced.
        var gained = DivinePowerData.GetDivinePowerState(id, group) & ~before;
        if (gained.HasFlag(DivinePowerState.InResearch)) ResearchStartedSignal.Dispatch(id, DivinePower.lastModifiedByPlayerId);
        else if (gained.HasFlag(DivinePowerState.DonationFinished)) DonationCompletedSignal.Dispatch(id, DivinePower.lastModifiedByPlayerId);
    }

    protected override void Delete() => Model.Remove(DivinePower);
}
