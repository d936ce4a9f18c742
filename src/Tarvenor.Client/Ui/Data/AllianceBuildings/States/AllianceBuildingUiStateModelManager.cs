/*
 * Ties the state cache to five signals, so that a change in buildings, divine powers, marches,
 * rallies or the player's alliance empties it. PostConstruct adds the listeners and needs the
 * signals injected first. Each reset drops all the stored states, whichever building changed, and
 * they are worked out anew when next asked for.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Forgets the remembered states whenever something changes that they depend on.</summary>
public sealed class AllianceBuildingUiStateModelManager : IPostConstruct
{
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public AllianceBuildingsUiStateCache StateCache { get; set; }
    [Inject] public AllianceBuildingsModelChangedSignal AllianceBuildingsModelChangedSignal { get; set; }
    [Inject] public DivinePowersModelUpdatedSignal DivinePowersModelUpdatedSignal { get; set; }
    [Inject] public ExtendedMarchModelChangedSignal ExtendedMarchModelChangedSignal { get; set; }
    [Inject] public RallyModelChangedSignal RallyModelChangedSignal { get; set; }
    [Inject] public AlliancesDetailDataModelChangedSignal AlliancesDetailDataModelChangedSignal { get; set; }

    public void PostConstruct()
    {
        AllianceBuildingsModelChangedSignal.AddListener(_ => ResetCache());
        DivinePowersModelUpdatedSignal.AddListener(ResetCache);
        ExtendedMarchModelChangedSignal.AddListener(ResetCache);
        RallyModelChangedSignal.AddListener(ResetCache);
        AlliancesDetailDataModelChangedSignal.AddListener(allianceId =>
        {
            // News about another alliance leaves the cache as it is. The player's alliance id is
            // read when the signal arrives, not when listening begins.
            if (allianceId == PlayerDataProvider.GetAllianceId()) ResetCache();
        });
    }

    public void ResetCache() => StateCache.ResetCachedStates();
}
