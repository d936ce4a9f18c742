/*
 * Prepares the march list, the march details and the march info window. Samples of the list and
 * the details fill the shared models through SampleMarches, and the details then select one march
 * by its id. The info window is given a whole march through Follow, either one looked up in the
 * model or one built by hand. In both cases the marches have to exist before they are selected or
 * looked up.
 */
using Tarvenor.Gallery.Maps;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Marches;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Marches")]
sealed class MarchesSample : WindowSample<MarchesScene>
{
    protected override void Choose()
    {
        // Three own marches and the incoming ones share the list, whereas the sample of ten leaves
        // the count to the default of SendOut.
        SampleMarches.SendOut(3);
        SampleMarches.ReportIncoming();
    }
}

[SceneBuilder("Dialog.Marches.Ten")]
sealed class MarchesSampleWithTen : WindowSample<MarchesScene>
{
    protected override void Choose() => SampleMarches.SendOut();
}

[SceneBuilder("Dialog.Marches.Empty")]
sealed class MarchesSampleWithout : WindowSample<MarchesScene>;

[SceneBuilder("Dialog.Marches.WithAllies")]
sealed class MarchesSampleWithAllies : WindowSample<MarchesScene>
{
    protected override void Choose()
    {
        // Takes the player in as a plain member, then adds the rallies and a citadel under
        // construction, all before the marches to the allies are sent.
        SampleMembership.Join(Context.Root!.Binder, leads: false);
        SampleRallies.Call(Context.Root.Binder);
        var site = SampleAllianceBuildings.Building(AllianceBuildingType_CITADEL, AllianceBuildingState_CONSTRUCTING,
            900, 12, AllianceBuildingAction_CONSTRUCT);
        Get<AllianceBuildingsModel>().Update(site, recycle: false);
        SampleMarches.SendToAllies();
    }
}

[Preview("Overlay.AffairsMarches")]
sealed class MarchDetailsSample : WindowSample<MarchDetailsScene>
{
    protected override void Choose()
    {
        SampleMarches.SendOut();
        // The selection holds just an id, so SendOut has to supply the march that it refers to.
        UiView.SelectionModel.SetSelectedMarchId(SampleMarches.HOMEWARD);
    }
}

[SceneBuilder("Overlay.AffairsMarches.Incoming")]
sealed class MarchDetailsSampleOfAttack : WindowSample<MarchDetailsScene>
{
    protected override void Choose()
    {
        SampleMarches.ReportIncoming();
        UiView.SelectionModel.SetSelectedMarchId(SampleMarches.INCOMING_ATTACK);
    }
}

[SceneBuilder("Overlay.AffairsMarches.Hidden")]
sealed class MarchDetailsSampleOfSpy : WindowSample<MarchDetailsScene>
{
    protected override void Choose()
    {
        SampleMarches.ReportIncoming();
        UiView.SelectionModel.SetSelectedMarchId(SampleMarches.INCOMING_SPY);
    }
}

[Preview("Dialog.MarchInfo")]
sealed class OwnMarchSample : WindowSample<MarchInfoScene>
{
    protected override void Choose()
    {
        SampleMarches.SendOut();
        // Both null-forgiving operators count on SendOut having put the hunting march into the
        // model; without that call the lookup has nothing to follow.
        SampleMarches.Follow(Get<ExtendedMarchModel>().Get(SampleMarches.HUNTING)!.march!);
    }
}

[SceneBuilder("Dialog.MarchInfo.Foreign")]
sealed class ForeignMarchSample : WindowSample<MarchInfoScene>
{
    /// <summary>
    /// The march is handed over directly and belongs to the enemy. It started 40 before now and
    /// arrives 100 after, so 40 of 140 time units, about 29 percent, have passed.
    /// </summary>
    protected override void Choose() => SampleMarches.Follow(new()
    {
        id = 800,
        player = SampleMapSelection.Enemy,
        marchType = Shr.MarchType.MarchType_PLUNDER,
        startAt = SampleMapSelection.Now - 40,
        arrivalAt = SampleMapSelection.Now + 100,
        origin = new() { x = 320, y = 120 },
        target = new() { x = 262, y = 103 },
    });
}
