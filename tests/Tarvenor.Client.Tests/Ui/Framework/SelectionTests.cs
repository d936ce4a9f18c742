/*
 * Checks what the selection model and UiStateModel remember, what they announce through signals,
 * and what they forget when the dialogs close. Each test changes the selection through Pick,
 * NotifyScenodePicked or a setter and compares the values read back. Where notices matter,
 * listeners write to the inherited Log, and only changes after their registration appear there.
 * The value -1 stands for no slot, march, mail or rally.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Client.Tests.Ui.Framework;

/// <summary>Tests the selection and the requirements of open screens.</summary>
public sealed class SelectionTests : ScreenRig
{
    static UiStateModel State => Get<UiStateModel>();

    [Fact]
    public void A_second_tap_lets_go_and_the_parade_ground_has_no_slot()
    {
        Get<UiBuildingSelectedSignal>().AddListener((slot, _) => Log.Add($"+{slot}"));
        Get<UiPointOfInterestDeselectedSignal>().AddListener(type => Log.Add($"-{type}"));
        Pick(FARM);
        // Going from one building to another logs no "-Building". Only the second tap on the same
        // slot does.
        Pick(PALACE);
        Pick(PALACE);
        Assert.Equal((false, PointOfInterestType.None), (Selection.IsValidSlot, Selection.SelectedPointOfInterestType));

        Selection.NotifyScenodePicked(new SceneObject("Parade ground").Add<CityPointOfInterest>().SceneObject, BuildingPickMode.DoNothing);
        // Clearing the slot must not clear the parade ground, which is selected without a slot.
        Selection.BuildingSlotId = -1;
        Assert.Equal(PointOfInterestType.ParadeGround, Selection.SelectedPointOfInterestType);
        Pick(FARM);
        Assert.Equal(["+25", "+1", "-Building", "-ParadeGround", "+25"], Log);
    }

    [Fact]
    public void Buildings_that_wait_for_others_are_remembered_once_until_the_player_lets_go()
    {
        // The slots alternate because picking the same one twice in a row would deselect it.
        foreach (int slot in (int[])[FARM, PALACE, FARM])
        {
            Pick(slot);
            Selection.PushCurrentSlotToRequirementsStack();
        }
        // The tuple is evaluated from left to right: Pop returns 25, the last one pushed, and Peek
        // then finds 1 on top.
        Assert.Equal((FARM, PALACE), (Selection.PopRequirementsStack(), Selection.PeekRequirementsStack()));
        // Picking null means a tap on nothing. It empties the stack, and Peek answers -1 for an
        // empty one.
        Selection.NotifyScenodePicked(null, BuildingPickMode.DoNothing);
        Assert.Equal(-1, Selection.PeekRequirementsStack());
    }

    [Fact]
    public void After_a_move_nothing_is_selected_not_even_the_parade_ground()
    {
        Selection.SetSelectionMode(UiSelectionMode.Move);
        Selection.NotifyScenodePicked(new SceneObject("Parade ground").Add<CityPointOfInterest>().SceneObject, BuildingPickMode.DoNothing);
        Selection.Deselect();
        Assert.Equal((false, PointOfInterestType.None), (Selection.IsInMoveMode, Selection.SelectedPointOfInterestType));
    }

    [Fact]
    public void Only_another_march_mail_or_guardian_is_told_of()
    {
        Get<WmUnselectEntitySignal>().AddListener(() => Log.Add("march left"));
        Get<UiSelectedMailChangedSignal>().AddListener((id, type) => Log.Add($"{type} {id}"));
        Get<UiSelectedGuardianChangedSignal>().AddListener(guardian => Log.Add($"guardian {guardian.m_guardianId}"));
        Selection.UpdateSelectedCoordinates(3, 4, WmEntityType.City);
        // The first 7 announces mail and guardian, the second 7 nothing. The 8 announces the march
        // that is left and the new mail. The guardian is a new object each round but has the same
        // content, so it is told of once.
        foreach (int id in (int[])[7, 7, 8])
        {
            Selection.SetSelectedMarchId(id);
            Selection.SetSelectedMail(id, UiMailType.Mail);
            Selection.SelectedGuardian = new("Lion", 1);
        }
        Assert.Equal(["Mail 7", "guardian Lion", "march left", "Mail 8"], Log);
        // Selecting a march has replaced the coordinates 3, 4 by -1, -1.
        Assert.True(Selection.IsSelected(-1, -1));
        Selection.SetSelectedMarchId(-1);
        Assert.False(Selection.EntitySelected);
    }

    [Fact]
    public void What_the_dialogs_were_about_ends_with_them_but_the_map_keeps_its_choice()
    {
        Selection.UpdateSelectedCoordinates(3, 4, WmEntityType.City);
        Selection.SetSelectedMail(7, UiMailType.Mail);
        Selection.SelectedGuardian = new("Lion", 1);
        Selection.ReinforcementsSelectionData.Set(5, 50, new(3, 4), "Ally", "SUN", 2, 9);
        // Both ids start equal, so the end of the test shows that only the current one is reset
        // and the previous one stays 11.
        Selection.RallySelectionData.SelectedRallyId = Selection.RallySelectionData.PreviousSelectedRallyId = 11;
        State.SetRequiredResource(UiResourceType.Gold, 100);
        State.ShieldLossConfirmed = true;
        // Registered after the values were set, so the log holds only what the closing causes.
        // Mail and resource are reset silently, the guardian with a notice.
        Get<UiSelectedMailChangedSignal>().AddListener((_, _) => Log.Add("mail"));
        Get<UiSelectedGuardianChangedSignal>().AddListener(_ => Log.Add("guardian"));
        Get<UiRequiredResourceChangedSignal>().AddListener((_, _) => Log.Add("resource"));

        Get<UiAllDialogsClosedSignal>().Dispatch();
        Assert.Equal(["guardian"], Log);
        Assert.Equal((-1, true, false), (Selection.SelectedMailId, Selection.SelectedGuardian.IsNull, Selection.ReinforcementsSelectionData.IsValid));
        Assert.Equal((-1, 11), (Selection.RallySelectionData.SelectedRallyId, Selection.RallySelectionData.PreviousSelectedRallyId));
        Assert.Equal((0, false), (State.GetRequiredResource(UiResourceType.Gold), State.ShieldLossConfirmed));
        // The map selection outlives the dialogs here. It is cleared by the second dispatch, after
        // the scene name has changed.
        Assert.Equal((new IntVector2(3, 4), WmEntityType.City), (Selection.SelectedMapPosition, Selection.SelectedWmEntityType));
        Get<ApplicationModel>().CurrentSceneName = GameConfig.SCENE_ORBIT;
        Get<UiAllDialogsClosedSignal>().Dispatch();
        Assert.False(Selection.EntitySelected);             // in the city there is nothing else that could show it
    }

    [Fact]
    public void The_inventory_is_asked_for_all_of_each_missing_resource_but_never_for_ankhs()
    {
        State.SetRequiredResource(UiResourceType.Gold, 30_000);
        State.SetRequiredResource(UiResourceType.Food, 1);
        State.SetRequiredResource(UiResourceType.Ankh, 5_000);
        State.SetRequiredResource(UiResourceType.Brick, 20_000);
        State.SetInventoryResourcesFromRequiredResources();
        // Bricks come before gold although gold was required first. Each entry carries the full
        // required amount. The 5,000 ankhs are not affordable either, yet they stay out of the
        // list.
        Assert.Equal([new(UiResourceType.Brick, 20_000), new(UiResourceType.Gold, 30_000)], State.InventoryRequiredResources.ToList());
        Assert.Equal((2, false), (State.GetRequiredResourceCount(), State.IsAffordable(UiResourceType.Ankh)));
    }
}
