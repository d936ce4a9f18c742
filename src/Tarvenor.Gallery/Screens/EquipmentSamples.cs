/*
 * Shows the equipment tab, its overlays and the gear cards of reports with sample data.
 * EquipmentSample selects a guardian in Choose and, in Act, hands the window's
 * GuardianEquipmentView the unique id of that guardian; its subclasses call the base method first
 * and then bring the tab into a further state. Selection and gear data are shared through UiView
 * and the models behind it. Pieces are picked from the unequipped list by position or definition
 * id, so the samples depend on the order and content of that list.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Gallery.Screens;

/// <summary>The equipment tab without the guardian screen around it.</summary>
sealed class EquipmentPage : DialogScene
{
    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        const float width = 416, height = 640;
        var panel = screen.Column(padding: new(Theme.Gap), name: "Panel");
        panel.Plate(Looks.Panel, stopsPointer: true);
        // The size adds two gaps to each axis, which the column's padding of one gap per edge
        // takes up again, so 416 by 640 remain for the equipment.
        panel.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(-Theme.Pad, -Theme.FrameTopY), new(width + 2 * Theme.Gap, height + 2 * Theme.Gap));
        panel.Column(name: "Equipment").Sized(height: height).Equipment(screen);
    }
}

[SceneBuilder("Panel.Equipment")]
class EquipmentSample : WindowSample<EquipmentPage>
{
    /// <summary>
    /// Asks the provider anew at each use, so no old list is kept here. Subclasses read positions 0
    /// and 2, which takes at least three pieces.
    /// </summary>
    protected static IReadOnlyList<GuardianGear> Inventory => UiView.Data.GuardianGearDataProvider.GetUnequippedGearList();

    /// <summary>
    /// Choose and Act both read this, so one override changes the selection and the view together.
    /// </summary>
    protected virtual string Guardian => SampleGuardians.CITY_GUARDIAN;

    protected override void Choose() => UiView.SelectionModel.SelectedGuardian = new(Guardian, UiView.Data.PlayerDataProvider.GetId());

    /// <summary>
    /// The view wants the unique id of the player's own guardian, not the name held in Guardian, so
    /// the provider translates it.
    /// </summary>
    protected override void Act(SceneObject window) =>
        window.GetInChildren<GuardianEquipmentView>()!.GuardianId = UiView.Data.GuardianDataProvider.GetUniqueIdOwn(Guardian);
}

/// <summary>Every slot but one is locked for a new guardian.</summary>
[SceneBuilder("Panel.Equipment.Locked")]
sealed class LockedEquipment : EquipmentSample
{
    protected override string Guardian => "MONSTER_ELEMENTAL_FIRE_DRAGON";

    protected override void Act(SceneObject window)
    {
        base.Act(window);
        // Comes after the base call, so the view has its guardian before the overlay is shown.
        window.GetInChildren<GuardianEquipmentView>()!.m_lockedOverlay.Show(3, UiGuardianGearSlot.Weapon);
    }
}

[SceneBuilder("Panel.Equipment.Compare")]
sealed class ComparedGear : EquipmentSample
{
    protected override void Act(SceneObject window)
    {
        base.Act(window);
        // First throws if the list has no piece with this id. It is a weapon because it is
        // compared with the one worn in the weapon slot.
        var piece = Inventory.First(each => each.DefinitionId == "GEAR_WEAPON_COMMON_T1");
        var worn = UiView.Data.GuardianGearDataProvider.GetEquippedGearForSlot(1, UiGuardianGearSlot.Weapon)!;
        window.GetInChildren<GuardianGearInspectorView>()!.CompareGear(piece, worn);
    }
}

/// <summary>A piece flies to its slot, the one from there flies away, and the changed bonuses are counted.</summary>
[SceneBuilder("Panel.Equipment.Flight")]
sealed class EquippedGear : EquipmentSample
{
    protected override void Act(SceneObject window)
    {
        const float untilRowsAreThere = 0.1f;
        base.Act(window);
        var view = window.GetInChildren<GuardianEquipmentView>()!;
        // The piece and the guardian are read when the delay ends, not when it starts. Dispatching
        // the signal directly lets the view react without an equip order being given here.
        view.DelayedCall(untilRowsAreThere, () => Get<GuardianGearEquipSignal>().Dispatch(Inventory[0], view.GuardianId));
    }
}

[SceneBuilder("Panel.Equipment.Bind")]
sealed class GearToBind : EquipmentSample
{
    protected override void Act(SceneObject window)
    {
        base.Act(window);
        window.GetInChildren<UiBindGearOverlay>()!.Show(Inventory[0], null);
    }
}

[SceneBuilder("Panel.Equipment.Salvage")]
sealed class GearToSalvage : EquipmentSample
{
    protected override void Act(SceneObject window)
    {
        base.Act(window);
        // The callback is empty, so nothing is salvaged through it.
        window.GetInChildren<UiSalvageGearOverlay>()!.Show(Inventory[2], () => { });
    }
}

[SceneBuilder("Panel.Equipment.Empty")]
sealed class EmptyEquipment : EquipmentSample
{
    protected override void Choose()
    {
        base.Choose();
        // Replaces the unequipped list alone, after the base has selected the guardian; worn gear
        // is not changed here.
        Get<GuardianGearDataModel>().SetUnequippedGearList(new() { isEmpty = true });
    }
}

[SceneBuilder("Overlay.Unboxing.Gear")]
sealed class UnboxedGear : WindowSample<UnboxingScene>
{
    protected override IDialogContext OpenWith() =>
        new UiUnboxingData(UiView.Data.GuardianGearDataProvider.GetUnequippedGearList()[2], UiTextTools.Localize("base.crafting.item_completed"));
}

/// <summary>The gear of a guardian as reports show it: one piece, an empty slot, and one that the spies have not seen.</summary>
[SceneBuilder("Panel.ReportGear")]
sealed class ReportGear : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        const float size = 96;
        var line = canvas.Line(align: Align.MiddleCenter, name: "Slots");
        var card = canvas.Box("Popups").GearCard();         // The sample would open a window that stands directly on its canvas.
        // The spread runs the query at once, so the three slots are created in order and share the
        // one card.
        GuardianGearReportSlot[] slots = [.. Enumerable.Range(0, 3).Select(_ => line.ReportSlot(size, card))];
        canvas.Add<OpensAlone>(opener => opener.Fill = () =>
        {
            var gear = UiView.Data.GuardianGearDataProvider;
            var piece = gear.GetUnequippedGearList()[2];
            // A filled slot needs the piece and its definition, while the other two get only their
            // kind of slot; showQuestionMark tells the unseen slot from the empty one.
            slots[0].UpdateContent(default, piece, gear.GetGuardianGearDefinition(piece.DefinitionId)!);
            slots[1].UpdateContent(default, UiGuardianGearSlot.Ring, showQuestionMark: false);
            slots[2].UpdateContent(default, UiGuardianGearSlot.Amulet, showQuestionMark: true);
        });
    }
}
