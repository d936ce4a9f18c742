/*
 * Plays the pit and the cage, and the ways that lead from a guardian to the inventory or to the
 * map. The constructor raises the palace and reloads before any test begins. Tests about captives
 * call Capture first and then Open, which visits the cage, while Look shows one of the player's
 * own guardians. Both ways share UiView.SelectionModel, and one test checks that the cage replaces
 * a selection made earlier. What the screen promises, such as a level, a price or a boost, is
 * compared with the data after the action.
 */
using Tarvenor.Frame.Admin;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the pit and the cage with clicks against the real server.</summary>
public sealed class GuardianScreenTests : IDisposable
{
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE", TREE = "MONSTER_HEALER_TREE";
    /// <summary>
    /// Numbers of the building slots in the city.
    /// </summary>
    const int PALACE = 1, PIT = 8, CAGE = 11;

    readonly PlayRig _play = new();

    public GuardianScreenTests()
    {
        _play.PlayUntilCity();
        // Done once for every test, followed by a reload, so that the client starts from the
        // raised palace.
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = PALACE, newSlotId = 6 });
        _play.Reload();
    }

    public void Dispose() => _play.Dispose();

    static IUiLogicData Data => UiView.Data;
    static IGuardianDataProvider Guardians => Data.GuardianDataProvider;

    [Fact]
    public void Chosen_guardian_watches_over_the_city_and_its_skill_counts()
    {
        _play.Get<GuardianOrders>().Summon(CROCODILE);
        _play.Run(1);
        _play.ClickBuilding(PIT);
        _play.WaitFor(DialogType.PitInfo);
        var choice = _play.Seen<UiGuardianQuickSelection>();
        // Nothing is chosen yet, so the information stays hidden.
        Assert.False(choice.m_guardianInfo.ActiveSelf);

        // The tree has not been summoned and can't guard the city, so choosing it must not open
        // the information.
        _play.Rig.Click(choice.GetGuardianByName(TREE)!.m_clickArea);
        Assert.False(choice.m_guardianInfo.ActiveSelf);
        _play.Rig.Click(choice.GetGuardianByName(CROCODILE)!.m_clickArea);
        Assert.True(_play.Sees("Korrash") && _play.Sees("Training speed") && _play.Sees("+3%"));
        // the tree can be summoned now, which moves it to the front
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_MONSTERMATERIAL_{TREE}", amount = 100 }] });
        _play.Rig.Click(choice.m_setButton);
        _play.Until(() => !choice.m_setButton.SceneObject.ActiveSelf, "told that it is the city guardian");
        // The list has changed its order meanwhile; the choice must have stayed with the guardian
        // and not with its place.
        Assert.True(choice.GetGuardianByName(CROCODILE)!.Selected);
        Assert.Equal(CROCODILE, Guardians.GetCityGuardianName());
        // The shown +3% has to count in the calculation: 1030 / 1.03 = 1000.
        Assert.Equal(1000, Data.ModifierDataProvider.ApplyDurationModifiers(1030, UiModifierTarget.TrainSpeed));
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        // The building was opened from the pit's information, so the first Escape leads back there
        // and only the second closes everything.
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.PitInfo);
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
    }

    [Fact]
    public void Guardians_show_their_faces_beside_the_city_after_the_login()
    {
        _play.Run(1);
        // The face of a guardian that waits to be summoned, read before the first order.
        Assert.True(IsThere(_play.Seen<UiGuardianReadyFloater>().m_guardianImage));
        var orders = _play.Get<GuardianOrders>();
        orders.Summon(CROCODILE);
        _play.Run(1);
        orders.SetAsCityGuardian(Guardians.GetUniqueIdOwn(CROCODILE));
        _play.Run(1);
        // Starts the game anew, so the picture of the city guardian has to be loaded at the login
        // and can't be left over from the order.
        _play.RestartGame();
        _play.PlayUntilCity();
        _play.Run(1);
        Assert.True(IsThere(_play.Seen<UiCityGuardianFloater>().m_icon));

        // True only if the image exists, is switched on and has a sprite; a missing image simply
        // gives false.
        static bool IsThere(UiIcon icon) => icon.m_image is { Enabled: true, Sprite: not null };
    }

    [Fact]
    public void Experience_raises_the_guardian_to_the_level_that_was_foretold()
    {
        const string EXPERIENCE = "ITEM_GUARDIAN_XP_1000";
        _play.Get<GuardianOrders>().Summon(CROCODILE);
        _play.Get<IAdminService>().AddSingleItem(EXPERIENCE, 6);
        _play.Run(1);
        Look(CROCODILE);
        _play.Click("Gain experience");
        _play.WaitFor(DialogType.Inventory);
        _play.Run(0.5);
        _play.Rig.Click(Item(EXPERIENCE));
        _play.Run(1);
        var question = _play.Seen<UiInventoryUseMultipleItems>();
        // Read before the confirmation, because the question closes with it.
        string foretold = question.m_guardianProgress.m_xpLevel.Value;
        _play.Rig.Click(question.m_btOk);
        _play.Until(() => _play.Seen<UiSelectedGuardianProgress>().m_xpLevel.Value == foretold, "shown the stronger guardian");
        // The label alone could repeat the forecast, so the level in the data is checked as well.
        Assert.Equal(foretold, $"Level {Guardians.GetLevel(Guardians.GetUniqueIdOwn(CROCODILE))}");
    }

    [Fact]
    public void Sacrifice_takes_the_shown_daggers_and_gives_the_shown_boost()
    {
        long captive = Capture(TREE);
        Open();
        _play.Click("Sacrifice");
        Assert.True(_play.Sees("You need more daggers for this. Look in your inventory and at the bazaar."));
        // Without enough daggers the confirmation offers no button, only the way to more of them.
        Assert.False(_play.Seen<UiGuardianActionConfirmationOverlay>().m_actionButton.SceneObject.ActiveSelf);
        _play.Click("Get more");
        _play.WaitFor(DialogType.Inventory);
        // The inventory opened from here must be limited to daggers; only visible rows are looked
        // at.
        Assert.All(_play.Rig.FindAll<UiInventoryItemEntry>().Where(row => row.SceneObject.ActiveInHierarchy),
            row => Assert.StartsWith("ITEM_DAGGERS", row.ItemId, StringComparison.Ordinal));
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Building);

        // Five more than the price, so that exactly 5 must be left and a wrong charge would be
        // noticed.
        SetDaggers((int)Guardians.GetSacrificeCost(captive) + 5);
        _play.Click("Sacrifice");
        _play.Rig.Click(_play.Seen<UiGuardianActionConfirmationOverlay>().m_actionButton.Get<UiButton>()!);
        _play.Until(() => _play.Sees("Nobody is in the cage. Your army brings captives home from battles."), "left without captives");
        Assert.Equal(5, Data.CityResourcesDataProvider.GetValue(UiResourceType.Daggers));

        // The boost has to appear in the list of modifiers, not only in the cage.
        DialogType.Modifiers.OpenDialog(closeOthers: true);
        _play.RunUntil(() => _play.Sees("Good harvest"), 5, "told of the boost");
    }

    [Fact]
    public void A_refused_sacrifice_shows_the_burnt_captive_again_and_takes_nothing()
    {
        long captive = Capture(TREE);
        // Exactly the price is there, so only the prepared failure can refuse the sacrifice.
        SetDaggers((int)Guardians.GetSacrificeCost(captive));
        Open();
        // Applies to one call of the sacrifice method and has to be set before the click that
        // sends it.
        _play.Command("net/fail", ("service", "guardians"), ("method", "sacrifice"), ("status", 200), ("times", 1));
        _play.Click("Sacrifice");
        _play.Rig.Click(_play.Seen<UiGuardianActionConfirmationOverlay>().m_actionButton.Get<UiButton>()!);
        _play.Run(0.5);
        // The screen acts before the answer comes: half a second after the confirmation the button
        // is already gone.
        Assert.False(_play.Sees("Sacrifice"));
        _play.Until(() => _play.Sees("OK"), "told of the refusal");
        _play.Click("OK");
        _play.Run(0.5);
        // At 0 the figure is whole again. The daggers must be complete too, and the captive can be
        // sacrificed once more.
        Assert.Equal(0, UiView.SelectionModel.SelectedGuardianView!.GetMaterialFloat(Shader.Id("_Dissolve")));
        Assert.Equal(Guardians.GetSacrificeCost(captive), Data.CityResourcesDataProvider.GetValue(UiResourceType.Daggers));
        Assert.True(_play.Sees("Sacrifice"));
    }

    [Fact]
    public void Captive_is_set_free_on_the_map()
    {
        Capture(TREE);
        Open();
        _play.Click("Set free");
        _play.Rig.Click(_play.Seen<UiGuardianActionConfirmationOverlay>().m_actionButton.Get<UiButton>()!);
        // Freeing leads from the city to the map by itself, which takes longer than an answer, so
        // up to 60 seconds are allowed. Both the place and the empty cage are awaited.
        _play.RunUntil(() => _play.Get<ApplicationModel>().OnMap && !Guardians.HasEnemyGuardianCaptured(), 60, "on the map, without the captive");
    }

    [Fact]
    public void A_lost_guardian_leads_to_its_captor_on_the_map()
    {
        _play.Get<GuardianOrders>().Summon(CROCODILE);
        _play.Run(1);
        // Takes the guardian away after the summoning has been answered, since only a guardian
        // that the player has can be lost.
        _play.Command("guardians/lose", ("guardianId", CROCODILE));
        _play.Run(1);
        // The first round starts in the city and ends on the map, so the second tries the same
        // button from there.
        foreach (string place in new[] { "city", "map" })
        {
            Look(CROCODILE);
            // Keeps only the part after the last separator, which is the name to be found again in
            // the captor's city dialog.
            string captor = _play.Seen<UiGuardianCapturedInfo>().m_captor.Value.Split("| ")[^1];
            _play.Click("Rescue");
            _play.RunUntil(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.City, 60, $"led from the {place} to the captor's city");
            _play.Until(() => _play.Sees(captor), "told whose city it is");
        }
    }

    [Fact]
    public void A_sacrificed_guardian_is_brought_back_by_an_item()
    {
        const string LIFE = "ITEM_GUARDIAN_RESURRECT";
        _play.Get<GuardianOrders>().Summon(CROCODILE);
        // The item is given before the loss, so the way back is already open when the guardian is
        // looked at.
        _play.Get<IAdminService>().AddSingleItem(LIFE, 1);
        _play.Run(1);
        _play.Command("guardians/lose_and_sacrifice", ("guardianId", CROCODILE));
        _play.Run(1);
        Look(CROCODILE);
        _play.Click("Bring back");
        _play.WaitFor(DialogType.Inventory);
        _play.Run(0.5);
        _play.Rig.Click(Item(LIFE));
        // Using the item must return the same guardian to the state Summoned, without a new
        // summoning.
        _play.Until(() => Guardians.GetState(Guardians.GetUniqueIdOwn(CROCODILE)) == UiGuardianState.Summoned, "together with its guardian again");
    }

    /// <summary>
    /// Selects the guardian as the player's own and opens its dialog from anywhere, closing what is
    /// open. It waits for the dialog and one more second, not for the loaded figure.
    /// </summary>
    void Look(string guardian)
    {
        UiView.SelectionModel.SelectedGuardian = new(guardian, Data.PlayerDataProvider.GetId());
        DialogType.Guardian.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Guardian);
        _play.Run(1);
    }

    /// <summary>
    /// The use button of the first visible row with this item; First throws if the inventory
    /// doesn't show it.
    /// </summary>
    UiButton Item(string id) => _play.Rig.FindAll<UiInventoryItemEntry>().First(row => row.IsActiveAndEnabled && row.ItemId == id).m_btUse;

    [Fact]
    public void The_cage_shows_its_captives_also_to_a_player_who_comes_from_his_own_guardian()
    {
        Capture(TREE);
        _play.Until(() => _play.Rig.FindAll<UiGuardianReadyFloater>().Any(floater => floater.IsActiveAndEnabled), "told of a new guardian");
        _play.Run(0.5);
        // Leaves the player's own guardian selected, which is the selection that the cage has to
        // replace.
        _play.Rig.Click(_play.Seen<UiGuardianReadyFloater>());
        _play.WaitFor(DialogType.Guardian);

        _play.Get<UiGoToBuildingSignal>().Dispatch(UiBuildingType.Cage, UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        _play.Run(0.5);

        Assert.Equal(Guardians.GetAllEnemyGuardians().Single(), UiView.SelectionModel.SelectedGuardian);
    }

    /// <summary>
    /// Needs a captive for most actions, so call Capture before it.
    /// </summary>
    void Open()
    {
        _play.ClickBuilding(CAGE);
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        _play.Run(0.5);
    }

    /// <summary>
    /// Returns the id of a captive whose waiting time has been ended. Single allows only one
    /// captive at a time, so a second call in the same test would throw.
    /// </summary>
    long Capture(string kind)
    {
        _play.Get<IAdminService>().CaptureGuardian("", kind);
        _play.Run(1);
        long id = Guardians.GetUniqueId(Guardians.GetAllEnemyGuardians().Single());
        _play.Get<IAdminService>().FinishGuardianState(id);
        _play.Run(1);
        return id;
    }

    /// <summary>
    /// Sets the amount and lets half a second pass, so that an open cage knows of it before the
    /// next click.
    /// </summary>
    void SetDaggers(int amount)
    {
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = "ResourceName_DAGGERS", amount = amount }] });
        _play.Run(0.5);
    }
}
