/*
 * Stages the march setup window for hunts, gathering, attacks, reinforcements and rallies. The
 * base class fixes the order: Choose selects a plain march and then calls SelectTarget, where a
 * sample names its target and may turn the march into a rally. Samples that need the finished
 * window, to open a popup or set a guardian, override Act instead. Targets and players such as
 * Near, Enemy and Ally come from the static import of SampleMapSelection.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Dungeons;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.MarchSetups;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Screens.MarchSetups.Launches;
using Tarvenor.Ui.Screens.MarchSetups.Presets;
using static Tarvenor.Gallery.Maps.SampleMapSelection;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Gallery.Screens;

abstract class MarchSetupSample : WindowSample<MarchSetupScene>
{
    protected static IUiSelectionModel Selection => UiView.SelectionModel;

    protected override void Choose()
    {
        // Has to precede SelectTarget, because the rally samples replace this selection with
        // SelectNewRally there; in the other order the plain march would be selected last.
        Selection.SelectPlainMarch();
        SelectTarget();
    }

    /// <summary>
    /// Runs inside Choose, after the plain march is selected. Overrides that extend another sample
    /// call the base first to keep its target.
    /// </summary>
    protected abstract void SelectTarget();
}

[Preview("Dialog.MarchSetup")]
class HuntSample : MarchSetupSample
{
    protected override void SelectTarget() =>
        Select(new Resp.MapMonster { id = 30, monsterIdentifier = "MONSTER_ASSASSIN_CROCODILE", level = 6, evolution = 1, healthPercentage = 100 }, Near);

    [SceneBuilder("Dialog.MarchSetup.NoTroops")]
    sealed class WithoutTroops : HuntSample
    {
        protected override void SelectTarget()
        {
            // Keeps the crocodile as the target, so that this sample differs from the plain hunt
            // in the missing troops alone.
            base.SelectTarget();
            SampleTroops.RemoveAll();
        }
    }

    /// <summary>
    /// Derives from MarchSetupSample and not from HuntSample, since it replaces the target: a beast
    /// of level 18 in place of one of level 6.
    /// </summary>
    [SceneBuilder("Dialog.MarchSetup.Weak")]
    sealed class TooWeak : MarchSetupSample
    {
        protected override void SelectTarget() =>
            Select(new Resp.MapMonster { id = 30, monsterIdentifier = "MONSTER_SIEGE_ELEPHANT", level = 18, evolution = 1, healthPercentage = 100 }, Near);
    }

    [SceneBuilder("Dialog.MarchSetup.Preset")]
    sealed class WithPreset : HuntSample
    {
        /// <summary>
        /// The inactive flag lets the search reach a popup that is still switched off. The callback
        /// does nothing, as a choice made here has no consequence.
        /// </summary>
        protected override void Act(SceneObject window) => window.GetInChildren<UiMarchSetupPresetPopup>(inactive: true)!.Open(2, (_, _, _) => { });
    }

    [SceneBuilder("Dialog.MarchSetup.Guardian")]
    sealed class WithGuardian : HuntSample
    {
        /// <summary>
        /// Goes through the view model and not through the selection, once the window is there.
        /// </summary>
        protected override void Act(SceneObject window) =>
            Get<UiMarchSetupViewModelMonster>().SetCurrentGuardian("MONSTER_ASSASSIN_CROCODILE");
    }
}

[SceneBuilder("Dialog.MarchSetup.Gather")]
sealed class GatheringSample : MarchSetupSample
{
    protected override void SelectTarget() => Select(new() { id = 40, resource = ResourceName_FOOD, level = 4, currentAmount = 5060 });
}

[SceneBuilder("Dialog.MarchSetup.Shrine")]
sealed class ShrineMarchSample : MarchSetupSample
{
    /// <summary>
    /// Differs from the food sample by its resource and by a required guardian, which the march has
    /// to satisfy.
    /// </summary>
    protected override void SelectTarget() =>
        Select(new() { id = 40, resource = ResourceName_WORSHIP, level = 3, currentAmount = 3375, requiredGuardianId = "MONSTER_HEALER_TREE" });
}

[SceneBuilder("Dialog.MarchSetup.Attack")]
sealed class AttackSample : MarchSetupSample
{
    protected override void SelectTarget() => SelectCity(Enemy, Near);
}

[SceneBuilder("Dialog.MarchSetup.Reinforce")]
sealed class ReinforcementSample : MarchSetupSample
{
    protected override void SelectTarget()
    {
        JoinAlliance();
        SelectCity(Ally, Near);
        // The request and the selection below name the same ally, so the info that comes back
        // belongs to the city that is selected.
        Get<IReinforcementsService>().RequestReinforcementInfo(Ally.id);
        Selection.ReinforcementsSelectionData.Set(Ally.id, Ally.id, Near, Ally.name, OwnAlliance.tag, Ally.avatar, Ally.palaceLevel);
    }
}

[SceneBuilder("Dialog.MarchSetup.Rally")]
class RallySample : MarchSetupSample
{
    protected override void SelectTarget()
    {
        JoinAlliance();
        SelectCity(Enemy, Near);
        // Replaces the plain march that the base Choose selected, and aims the rally at the same
        // enemy whose city was selected above.
        Selection.SelectNewRally(WmEntityType.City, Enemy.id);
    }

    [SceneBuilder("Dialog.MarchSetup.NoHall")]
    sealed class WithoutHall : RallySample
    {
        protected override void SelectTarget()
        {
            base.SelectTarget();
            var buildings = Get<BuildingsModel>();
            // Takes away the first alliance hall that the model lists. The index fails if there is
            // none, so the sample city must contain one.
            buildings.Remove(buildings.GetByType(Shr.BuildingType.BuildingType_ALLIANCE_HALL)[0].buildingId);
        }
    }

    [SceneBuilder("Dialog.MarchSetup.RallyDelay")]
    sealed class WithQuestion : RallySample
    {
        /// <summary>
        /// Opens the question directly on the window, with an empty handler for the confirmation,
        /// so that no rally is started.
        /// </summary>
        protected override void Act(SceneObject window) => window.GetInChildren<UiInitRallyMessageBox>(inactive: true)!.Open(() => { }, takesStamina: false);
    }
}

[SceneBuilder("Dialog.MarchSetup.Dungeon")]
sealed class DungeonRallySample : MarchSetupSample
{
    protected override void SelectTarget()
    {
        JoinAlliance();
        SelectDungeon(Near);
        // Reads the dungeon back from the selection, which is why SelectDungeon has to come first.
        Get<DungeonOrders>().RequestInfo(UiView.Data.DungeonDataProvider.GetSelectedDungeon());
        // The child id comes to 50 * 4 + 2 = 202, derived from the same 50 that is passed as the
        // dungeon's id.
        Selection.SelectNewRally(WmEntityType.Dungeon, 50, childId: 50 * 4 + 2);
    }
}

[Preview("Overlay.MarchLimitReached")]
sealed class MarchLimitSample : WindowSample<MarchLimitReachedScene>
{
    /// <summary>
    /// Fills the march model with the default number of marches, so that the notice appears over a
    /// player who has troops under way.
    /// </summary>
    protected override void Choose() => SampleMarches.SendOut();
}
