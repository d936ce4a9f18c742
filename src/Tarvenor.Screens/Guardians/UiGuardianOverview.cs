/*
 * Fills a list with one card per guardian id from the startup data and refills it whenever
 * guardian data or city resources change.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A card for each kind of guardian.</summary>
public sealed class UiGuardianOverview : UiList
{
    public (UiGuardianOverviewEntry? Entry, int Index) GetEntryAndIndexIfVisible(string guardianId)
    {
        // Ids are compared without regard to case. The index is -1 when no active card matches.
        int index = m_activeEntryObjects.FindIndex(
            entry => string.Equals(((UiGuardianOverviewEntry)entry).Guardian, guardianId, StringComparison.OrdinalIgnoreCase));
        return ((UiGuardianOverviewEntry?)ActiveEntryAt(index), index);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        // Ids without an asset get no card, so a card's index can be lower than the position of
        // its id in the startup data.
        foreach (string id in Data.StartupDataProvider.GetGuardianIds().Where(id => GameAssetDatabaseManager.GetGuardian(id) != null))
            ((UiGuardianOverviewEntry)AddEntry()).Init(id, Data.PlayerDataProvider.GetId());
        EndRefill();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.GuardianData | UiLogicEventType.CityResources);
        NotifyDirty();
    }
}
