/*
 * Gives the player one guardian, material, two trinkets and a weapon above the guardian's level,
 * then opens the equipment tab. BindFirst puts on a trinket through the inspector and the bind
 * overlay and stops while the piece is still flying, before the order goes out. Tests interrupt or
 * complete that flight and compare the client's gear with the recorded requests. The properties
 * look up the view and the data anew, so they stay valid when the dialog is closed and reopened.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Model.Guardians;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Ui.Data.Gear;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the equipment tab of the guardian dialog with clicks against the real server.</summary>
public sealed class EquipmentTests : IDisposable
{
    const string TRINKET = "GEAR_TRINKET_COMMON_T1", WEAPON = "GEAR_WEAPON_LEGENDARY_T4", CROCODILE = "MONSTER_ASSASSIN_CROCODILE";

    readonly PlayRig _play = new();
    readonly long _guardian;
    /// <summary>
    /// Names of the gear orders that reached the server, in order of arrival.
    /// </summary>
    readonly List<string> _requests = [];

    public EquipmentTests()
    {
        _play.PlayUntilCity();
        _play.Command("guardians/give", ("guardianId", CROCODILE), ("level", 5), ("evolution", 0));
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_MONSTERMATERIAL_{CROCODILE}", amount = 10 }] });
        _play.Command("gear/add", ("plan", TRINKET), ("amount", 2));
        _play.Command("gear/add", ("plan", WEAPON), ("amount", 1));
        // Single relies on the guardian given above being the only one in the world.
        _guardian = _play.Ask(world => world.Table<GuardianRow>().All.Single().Id);
        OpenTab();
        // Installed after the tab is open. It keeps the last part of the path, so a request ending
        // in "/unequip" is noted as "unequip", and returns false to let the server handle it.
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.Contains("guardians/gear")) _requests.Add(http.Request.Path.Value.Split('/')[^1]);
            return Task.FromResult(false);
        };
    }

    public void Dispose() => _play.Dispose();

    static double FoodBonus => UiView.Data.ModifierDataProvider.GetSum(UiModifierTarget.FoodProduction).Of(1);
    static IGuardianGearDataProvider Gear => UiView.Data.GuardianGearDataProvider;
    GuardianEquipmentView Tab => _play.Rig.FindAll<GuardianEquipmentView>().Single();
    GuardianGearInspectorView Inspector => Tab.m_inspector;
    UiGuardianGearStatsChangedList Changes => _play.Rig.FindAll<UiGuardianGearStatsChangedList>().Single();
    /// <summary>
    /// Null while the trinket slot is empty, which the tests use as the sign that a piece was taken
    /// off or not put on.
    /// </summary>
    GuardianGear? Worn => Gear.GetEquippedGearForSlot(_guardian, UiGuardianGearSlot.Trinket);
    GuardianGearSlot Slot => _play.Rig.FindAll<GuardianGearSlot>().Single(slot => slot.Slot == UiGuardianGearSlot.Trinket);

    [Fact]
    public void A_trinket_is_bound_worn_compared_taken_off_and_salvaged()
    {
        // The guardian takes its post before the bonus is first read, so the difference measured
        // later comes from the trinket alone.
        _play.Get<GuardianOrders>().SetAsCityGuardian(_guardian);
        _play.Run(1);
        double food = FoodBonus;
        BindFirst();
        _play.Until(() => Worn != null, "wearing the trinket");
        _play.Until(() => Changes.GetEntryCount() == 1, "shown the new bonus");
        _play.Run(1);
        // Keeps the piece itself, because the other trinket has the same definition and could not
        // be told apart by it later.
        var first = Worn!;
        // The bonus is a sum: a factor of 0.05 on top of 0.10 gives 0.15. Four decimals allow for
        // floating-point error.
        Assert.Equal(food + first.Modifiers[0].Factor, FoodBonus, precision: 4);

        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET));
        // The comparison is shown because the slot is already taken by the first trinket.
        Assert.True(Inspector.m_comparedWrap.ActiveInHierarchy);
        _play.Rig.Click(Inspector.m_closeButton);
        _play.Run(0.5);

        _play.Rig.Click(Slot.m_selectButton);
        _play.Run(0.5);
        // For a worn piece the same button takes it off.
        _play.Rig.Click(Inspector.m_equipButton);
        _play.Until(() => Worn == null, "without the trinket");
        _play.Run(1);
        Assert.Equal(food, FoodBonus, precision: 4);

        Click(first);
        _play.Rig.Click(Inspector.m_salvageButton);
        _play.Run(0.5);
        _play.Rig.Click(Inspector.m_salvageOverlay.m_salvageButton);
        // Of the three pieces one is destroyed; the trinket taken off earlier was back in the list
        // by then.
        _play.Until(() => Gear.GetInventoryCount() == 2, "left with the other two pieces");
        // The exact list also shows that comparing and closing the inspector sent nothing.
        Assert.Equal(["bind_equip", "unequip", "salvage_by_ids"], _requests);
    }

    [Fact]
    public void An_interrupted_flight_equips_once_and_Escape_cancels_it()
    {
        BindFirst();
        // BindFirst returns after one step, so Escape arrives during the flight. It stops the
        // order but leaves the guardian dialog open.
        _play.Rig.Key(Key.Escape);
        _play.Run(2);
        Assert.Equal((0, DialogType.Guardian), (_requests.Count, UiView.DialogManager!.GetCurrentDialogType()));

        BindFirst();
        // Choosing another piece also interrupts the flight, but does not cancel it: the order
        // must be sent once, not dropped or doubled.
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == WEAPON));
        _play.Run(2);
        Assert.Equal("bind_equip", Assert.Single(_requests));
        Assert.NotNull(Worn);
    }

    [Fact]
    public void Escape_leads_from_the_question_about_salvaging_back_to_the_piece_while_it_exists()
    {
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET));
        AskToSalvage();
        _play.Rig.Key(Key.Escape);
        _play.Run(0.5);
        Assert.Equal((false, true), (Inspector.m_salvageOverlay.IsOpen, Inspector.IsOpen));

        AskToSalvage();
        // The answer is held back before the click, so that Escape below falls between the order
        // and its answer.
        var answer = _play.DelayAnswer("salvage_by_ids");
        _play.Rig.Click(Inspector.m_salvageOverlay.m_salvageButton);
        _play.Run(0.2);
        _play.Rig.Key(Key.Escape);
        answer.SetResult();
        // Once the answer arrives the piece is gone, and the inspector must not stay open on it.
        _play.Until(() => !Inspector.IsOpen, "without the piece");

        void AskToSalvage()
        {
            _play.Rig.Click(Inspector.m_salvageButton);
            _play.Run(0.5);
        }
    }

    [Fact]
    public void Leaving_the_screen_during_the_flight_equips_once_and_locks_nothing()
    {
        BindFirst();
        // Leaves the dialog in the middle of the flight; the order has to go out all the same.
        _play.LookAtCity();
        Assert.Equal("bind_equip", Assert.Single(_requests));
        // The worn trinket no longer counts as inventory, so two pieces are listed instead of
        // three.
        OpenTab(inventory: 2);
        _play.Rig.Click(Slot.m_selectButton);
        _play.Run(0.5);
        Assert.Equal("Take off", Inspector.m_equipLabel.Value);
    }

    [Fact]
    public void A_piece_is_no_longer_shown_when_the_player_leaves_the_tab_or_its_guardian_is_captured()
    {
        var trinket = Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET);
        Click(trinket);
        DialogType.Options.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Options);
        // The tab is opened again, because only then can a leftover selection in its cells show.
        OpenTab();
        Assert.DoesNotContain(Cells(), cell => cell.m_row.Chosen);
        Click(trinket);
        _play.Command("guardians/lose", ("guardianId", CROCODILE));
        Assert.False(Inspector.IsOpen);
    }

    [Fact]
    public void A_piece_above_the_guardians_level_stands_last_and_cannot_be_put_on()
    {
        // The weapon needs level 18 and the guardian has level 5, so it comes after both trinkets.
        Assert.Equal([TRINKET, TRINKET, WEAPON], Cells().Select(cell => cell.Gear!.DefinitionId));
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == WEAPON));
        Assert.True(_play.Sees("Needs guardian level 18"));
        _play.Rig.Click(Inspector.m_equipButton);
        _play.Run(1);
        Assert.False(Inspector.m_bindOverlay.IsOpen);
    }

    [Fact]
    public void A_refused_order_leaves_every_piece_where_it_was()
    {
        // Lowers the level in the server's row. The client still lets the piece be bound, so the
        // refusal comes from the server.
        _play.Change(world => world.Table<GuardianRow>().Edit(world.Table<GuardianRow>().All.Single()).Level = 0);
        BindFirst();
        _play.Until(() => _play.Sees("Guardian level too low"), "told why not");
        Assert.Equal(0, Changes.GetEntryCount());
        // Nothing is worn, all three pieces are listed and the 10 units of material are unspent.
        Assert.Equal((null, 3, 10), (Worn, Gear.GetInventoryCount(), UiView.Data.GuardianDataProvider.GetOwnedMaterial(CROCODILE)));
        _play.Click("OK");
        _play.Run(1);
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET));
        Assert.True(Inspector.IsOpen);
    }

    [Fact]
    public void A_lost_answer_leaves_the_piece_in_one_place_and_the_list_usable()
    {
        var late = new TaskCompletionSource();
        int orders = 0;
        // Replaces the constructor's hook, so this test counts for itself. The increment is always
        // above 0 and only serves to count within the condition.
        _play.Server.Disturb = http =>      // the server executes the order, but its response is lost
        {
            if (http.Request.Path.Value!.EndsWith("bind_equip") && ++orders > 0) http.Response.OnStarting(() => _play.HoldBack(late.Task));
            return Task.FromResult(false);
        };
        BindFirst();
        // The client has up to 60 seconds to give up on the answer and fetch the gear, which shows
        // the trinket as worn.
        _play.RunUntil(() => Worn != null && Gear.GetInventoryCount() == 2, 60, "the reloaded gear");
        // Releases the response that was held back, so that the request can end.
        late.SetResult();
        _play.Click("OK");                      // the message that the answer got lost
        _play.Run(1);
        // One order means that the client did not send it again, and the two cells are the pieces
        // not worn.
        Assert.Equal((1, 2), (orders, Cells().Count()));
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET));
        // The comparison appears only if the client knows that the other trinket is worn.
        Assert.True(Inspector.m_comparedWrap.ActiveInHierarchy);
    }

    [Fact]
    public void Missing_material_is_offered_to_who_has_chests_with_it()
    {
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_MONSTERMATERIAL_{CROCODILE}", amount = 0 }] });
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET));
        Assert.False(IsOffered());
        // The chest arrives while the inspector is open; the next click on the equip button must
        // already take it into account.
        _play.Command("items/add", new Req.ItemBuy { itemId = "ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ASSASSIN", amount = 1 });
        Assert.True(IsOffered());

        // Opens the bind overlay, reads whether its buy button is on, and closes it again, so that
        // the next call starts from the same inspector.
        bool IsOffered()
        {
            _play.Rig.Click(Inspector.m_equipButton);
            _play.Run(0.5);
            bool isOffered = Inspector.m_bindOverlay.m_buyButton.SceneObject.ActiveSelf;
            _play.Rig.Click(Inspector.m_bindOverlay.m_closeButton);
            _play.Run(0.5);
            return isOffered;
        }
    }

    void BindFirst()
    {
        Click(Gear.GetUnequippedGearList().First(piece => piece.DefinitionId == TRINKET));
        _play.Rig.Click(Inspector.m_equipButton);
        _play.Run(0.5);
        _play.Rig.Click(Inspector.m_bindOverlay.m_equipButton);
        // A single frame starts the flight without finishing it. Callers that want the result have
        // to wait for it.
        _play.Step();
    }

    void Click(GuardianGear piece)
    {
        // The two trinkets share a definition, so the cell is found by the piece's unique id.
        // Single fails if the piece is not displayed or is displayed twice.
        _play.Rig.Click(Cells().Single(cell => piece.HasSameUniqueId(cell.Gear)).m_button);
        _play.Run(0.5);
    }

    /// <summary>
    /// Hidden cells and cells without a piece also exist and are left out.
    /// </summary>
    IEnumerable<GuardianEquipmentEntryComponent> Cells() =>
        _play.Rig.FindAll<GuardianEquipmentEntryComponent>().Where(cell => cell is { SceneObject.ActiveInHierarchy: true, Gear: not null });

    void OpenTab(int inventory = 3)
    {
        _play.Get<UiOpenGuardianScreenSignal>().Dispatch(UiGuardianTabType.Equipment);
        _play.WaitFor(DialogType.Guardian);
        // Both the data and the visible cells must reach the expected number, as the list may be
        // drawn later than the data arrives. Only pieces that are not worn count.
        _play.Until(() => Gear.GetInventoryCount() == inventory && Cells().Count() == inventory, "shown the gear");
        _play.Run(1);
    }
}
