/*
 * Plays the guardian dialog through a PlayRig, from summoning and evolving to level-ups, swiping,
 * music, the pit and the cage. The constructor brings the player into the city; a test then
 * reaches the dialog through Open, which clicks the floater of a waiting guardian, or through
 * OpenAgain, which selects the crocodile directly. The static properties read UiView afresh at
 * each use, so they follow the game through a logout and a new login. Figure and Material need a
 * loaded guardian, which WaitForFigure provides. AssertFree is the common closing check that a
 * celebration has left nothing locked.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Frame;
using Tarvenor.Frame.Admin;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Screens.Inventories;
using Tarvenor.Ui.Screens.StrategicMaps;
using Tarvenor.Ui.Widgets.Floaters;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the guardian dialog with clicks against the real server.</summary>
public sealed class GuardianDialogTests : IDisposable
{
    /// <summary>
    /// The same id serves as guardian id, as the name of the card in the list and as the end of the
    /// material's resource name.
    /// </summary>
    const string CROCODILE = "MONSTER_ASSASSIN_CROCODILE";
    /// <summary>
    /// Seconds. A test that has to outlast the cutscene adds to this number.
    /// </summary>
    const double CUTSCENE = 4;

    /// <summary>
    /// xUnit creates a new instance of the class for each test case, so no case inherits guardians,
    /// material or a disturbed server from another.
    /// </summary>
    readonly PlayRig _play = new();

    public GuardianDialogTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static IGuardianDataProvider Guardians => UiView.Data.GuardianDataProvider;
    /// <summary>
    /// Null until a guardian has been selected and its view exists, so read it only after
    /// WaitForFigure or a comparable wait.
    /// </summary>
    static Guardian3DView Figure => UiView.SelectionModel.SelectedGuardianView!;
    static UiTopBar Bar => UiView.TopBar!;
    /// <summary>
    /// Single throws unless exactly one controller is found, so each use also checks that the
    /// celebration exists once.
    /// </summary>
    UiGuardianEvolutionAnimationController Celebration => _play.Rig.FindAll<UiGuardianEvolutionAnimationController>().Single();
    /// <summary>
    /// Counts the temporary children that fly to their places; zero means that they have all been
    /// removed.
    /// </summary>
    int Flights => Celebration.m_tempFlyParent.Transform.ChildCount;
    UiSelectedGuardianBaseInfoWithMaterial Panel => _play.Rig.FindAll<UiSelectedGuardianBaseInfoWithMaterial>().Single();
    /// <summary>
    /// Searches inactive children as well, so the name can be read while the figure is hidden. It
    /// is "Stone" before the summoning and "Awake" after it, which makes it the visible counterpart
    /// of the guardian's state.
    /// </summary>
    string Material => Figure.Asset!.Asset!.GetInChildren<SkinnedRenderer>(inactive: true)!.SharedMaterials.Single().Name;

    /// <summary>
    /// Goes through both celebrations in one session: the summoning ends with the continue button,
    /// the evolution with the skip button.
    /// </summary>
    [Fact]
    public void A_new_player_summons_the_first_guardian_and_lets_it_evolve()
    {
        Open();
        Assert.Equal((CROCODILE, "Stone"), (Figure.GuardianId, Material));
        _play.Rig.Click(Panel.SummonButton);
        _play.Until(() => _play.Sees("Welcome, guardian!"), "celebrated");
        // The top bar is hidden while the celebration runs; its return is half of the wait that
        // ends this phase.
        Assert.False(Bar.SceneObject.ActiveSelf);
        _play.Until(() => Celebration.m_continueButton.SceneObject.ActiveInHierarchy, "able to go on");
        _play.Rig.Click(Celebration.m_continueButton);
        // Flights must have been seen before the slow frame; otherwise the later count of zero
        // would also hold if nothing had ever flown.
        _play.Until(() => Flights > 0, "shown where the new skills belong");
        _play.Step(0.5f);                   // a slow frame, in which the celebration ends before the flights
        _play.Until(() => !Celebration.IsRunning && Bar.SceneObject.ActiveSelf, "back in the dialog");
        Assert.Equal(0, Flights);
        Assert.Equal((UiGuardianState.Summoned, "Awake"), (Guardians.GetState(Figure.UniqueId), Material));

        // Gives exactly the amount that the data provider names for the next evolution, so the
        // evolve button is tried at the very limit.
        SetMaterial(Guardians.GetRequiredMaterial(Figure.UniqueId, CROCODILE));
        _play.Rig.Click(_play.Rig.Label("Info"));
        _play.Run(0.5);
        _play.Rig.Click(Panel.m_evolveButton);
        _play.Until(() => _play.Sees("A new star shines!"), "celebrated");
        _play.Rig.Click(Celebration.m_skipButton);
        _play.Run(1);
        // Skipping ends only the show: the evolution itself has to have arrived in the data.
        Assert.Equal(1, Guardians.GetEvolution(Figure.UniqueId));
        AssertFree();
    }

    /// <summary>Seconds after the click.</summary>
    [Theory]
    [InlineData(0.05)]
    [InlineData(1)]
    [InlineData(2.5)]
    [InlineData(6)]
    public void Escape_leaves_the_celebration_at_any_moment_and_the_dialog_only_at_the_next_press(double after)
    {
        Open();
        int requests = 0;
        // Watches the requests without holding them up: the handler counts the summon calls and
        // returns false, after which the server still answers, as the Summoned state below
        // requires. It is set after Open, so only what follows the click is counted.
        _play.Server.Disturb = http =>
        {
            if (http.Request.Path.Value!.EndsWith("guardians/summon")) requests++;
            return Task.FromResult(false);
        };
        _play.Rig.Click(Panel.SummonButton);
        // The step is as short as the earliest case, so Escape can come almost at once after the
        // click. The cases 1 and 2.5 fall within the 4 seconds of the cutscene, and 6 falls after
        // it.
        _play.Run(after, step: 0.05f);
        _play.Rig.Key(Key.Escape);
        _play.Run(2);
        // Leaving early must neither cancel the summoning nor send it twice: one request, the
        // state Summoned and the awake material are expected in all four cases.
        Assert.Equal((1, UiGuardianState.Summoned, "Awake"), (requests, Guardians.GetState(Figure.UniqueId), Material));
        AssertFree();
        // The first press used up Escape for the celebration; this one closes the dialog.
        // DialogType.Invalid is what the tests wait for when no dialog is to be open.
        _play.Rig.Key(Key.Escape);
        _play.WaitFor(DialogType.Invalid);
    }

    /// <summary>
    /// The celebration starts before the server has answered, so a lost answer has to undo it: the
    /// figure turns to stone again and the dialog is usable.
    /// </summary>
    [Fact]
    public void A_lost_answer_takes_the_celebration_back_and_the_next_click_counts()
    {
        Open();
        _play.LoseNext("guardians/summon");
        _play.Rig.Click(Panel.SummonButton);
        // Confirms the message about the lost answer; the two seconds after it leave time for the
        // celebration to be taken back.
        _play.Click("OK");
        _play.Run(2);
        Assert.Equal("Stone", Material);
        AssertFree();
        _play.Rig.Click(_play.Rig.Label("Info"));
        _play.Run(0.5);
        // The failed attempt must not leave the button blocked, so the same button has to start a
        // second celebration.
        _play.Rig.Click(Panel.SummonButton);
        _play.Until(() => _play.Sees("Welcome, guardian!"), "celebrated");
    }

    /// <summary>
    /// Holds the answer back past the end of the cutscene, closes the dialog while it is still
    /// pending and only then lets it arrive.
    /// </summary>
    [Fact]
    public void A_late_answer_holds_the_celebration_and_leaving_the_dialog_meanwhile_locks_nothing()
    {
        Open();
        var answer = _play.Delay("guardians/summon");
        _play.Rig.Click(Panel.SummonButton);
        // Runs 4 + 3 = 7 seconds, so the cutscene is over and only the missing answer can keep the
        // celebration going.
        _play.Run(CUTSCENE + 3);
        Assert.True(Celebration.IsRunning);
        // The result stays invisible until the server has confirmed the summoning.
        Assert.Equal(0, Celebration.m_result.Alpha);
        UiView.DialogManager!.CloseAll(immediate: false);
        _play.WaitFor(DialogType.Invalid);
        // Releases the answer when its dialog is already gone. The top bar must still come back,
        // and the summoning must show when the dialog is opened again.
        answer.SetResult();
        _play.Run(1);
        Assert.True(Bar.SceneObject.ActiveSelf);
        OpenAgain();
        Assert.Equal("Awake", Material);
    }

    [Fact]
    public void After_a_logout_during_the_cutscene_the_next_login_is_free()
    {
        Open();
        _play.Rig.Click(Panel.SummonButton);
        // Two of the cutscene's four seconds, so the logout falls in the middle of it.
        _play.Run(2);
        Assert.True(Celebration.IsRunning);
        _play.Get<LogoutPlayerSignal>().Dispatch();
        // The root is checked first: once it is null, the application is not asked any more.
        _play.Until(() => Injection.Context.Root == null || !_play.Application.InsideCity, "logged out");
        _play.PlayUntilCity();
        // Bar now reads the view of the new session, which must not have inherited the hidden top
        // bar.
        Assert.True(Bar.SceneObject.ActiveSelf);
        OpenAgain();
        Assert.Equal("Awake", Material);
        AssertFree();
    }

    [Fact]
    public void Swiping_goes_round_all_guardians_and_makes_their_figures_once()
    {
        Open();
        var picture = _play.Rig.FindAll<Guardian3dSceneSelector>().Single();
        // Counts only the active cards, since this number decides how many swipes make one full
        // round.
        int kinds = _play.Rig.FindAll<StrategicMapBeastsButton>().Count(card => card.IsActiveAndEnabled);
        List<string> seen = [];
        // Two rounds of swipes to the left. The first may create figures; the second must find the
        // same number. With 5 kinds, seen gets 10 names, and its first 5 must equal its last 5 in
        // the same order.
        for (int round = 0, figures = 0; round < 2; round++)
        {
            for (int i = 0; i < kinds; i++)
            {
                // Noted before the swipe, so the list starts with the guardian that Open showed
                // and the last swipe of a round leads back to it.
                seen.Add(Figure.GuardianId);
                _play.Rig.Drag(picture.SceneObject, new(-500, 0));
                _play.Run(1);
            }
            int made = _play.Rig.FindAll<GuardianCameraTarget>().Count;
            // In round 0 there is no earlier count to compare with, so that round passes and only
            // stores its number.
            Assert.True(round == 0 || made == figures, $"{made - figures} figures were made again");
            figures = made;
        }
        Assert.Equal((kinds, CROCODILE), (seen.Distinct().Count(), Figure.GuardianId));
        Assert.Equal(seen[..kinds], seen[kinds..]);

        // After the full rounds the crocodile is in front again, so one swipe the other way must
        // show the last name that was noted.
        _play.Rig.Drag(picture.SceneObject, new(500, 0));
        _play.Run(1);
        Assert.Equal(seen[^1], Figure.GuardianId);
        _play.Rig.Click(_play.Rig.FindAll<StrategicMapBeastsButton>().First(card => card.Name == CROCODILE).m_button);
        _play.Run(1);
        Assert.Equal(CROCODILE, Figure.GuardianId);
    }

    /// <summary>A guardian that is not free has no equipment.</summary>
    [Fact]
    public void Without_a_free_guardian_the_information_is_the_chosen_tab()
    {
        // Asks for the equipment tab on purpose; the dialog has to fall back to the information
        // because no guardian has been summoned yet.
        _play.Get<UiOpenGuardianScreenSignal>().Dispatch(UiGuardianTabType.Equipment);
        _play.WaitFor(DialogType.Guardian);
        Assert.True(_play.Seen<UiGuardianTabsList>().IsTabSelected(UiGuardianTabType.Info));
    }

    /// <summary>
    /// Opens the crocodile, goes on to the crafting book and changes to the map from there, so the
    /// way back to the crocodile is never taken. Opening the phoenix afterwards must not revive
    /// that way back.
    /// </summary>
    [Fact]
    public void Who_went_from_the_forge_to_the_map_does_not_come_back_to_the_earlier_guardian()
    {
        const string PHOENIX = "MONSTER_HEALER_PHOENIX";
        _play.Command("city/max_city");
        foreach (string guardian in new[] { CROCODILE, PHOENIX }) _play.Command("guardians/give", ("guardianId", guardian), ("level", 10), ("evolution", 1));
        Show(CROCODILE);
        _play.Rig.Click(Bar.m_craftingBookButton);
        _play.WaitFor(DialogType.CraftingBook);
        // Leaves by switching the scene and not by Escape, which would go back through the dialogs
        // one by one.
        _play.Get<SwitchSceneSignal>().Dispatch(GameConfig.SCENE_WORLDMAP);
        _play.Until(() => _play.Application.OnMap, "on the map");
        Show(PHOENIX);
        Assert.Equal(PHOENIX, UiView.SelectionModel.SelectedGuardian.m_guardianId);

        void Show(string guardian)
        {
            GuardianScreen.Open(guardian);
            _play.WaitFor(DialogType.Guardian);
        }
    }

    [Fact]
    public void New_levels_are_celebrated_when_the_player_comes_back_from_the_inventory()
    {
        // Gives the guardian at level 3 and lets a second pass, so that the client knows it before
        // the dialog selects it.
        _play.Get<IAdminService>().GiveGuardian(CROCODILE, 3, 0);
        _play.Run(1);
        OpenAgain();
        _play.Rig.Click(_play.Seen<UiSelectedGuardianProgress>().m_boostXpButton!);
        _play.WaitFor(DialogType.Inventory);
        // The level rises while the inventory covers the dialog, so the celebration has to wait
        // until Escape leads back to the guardian.
        _play.Get<IAdminService>().GiveGuardian(CROCODILE, 5, 0);
        _play.Run(1);
        _play.Rig.Key(Key.Escape);
        _play.Until(() => _play.Sees("Level up!"), "celebrated");
        _play.Until(() => Celebration.m_continueButton.SceneObject.ActiveInHierarchy, "able to go on");
        // The labels must start from the level that the player saw last, 3, and end at the new
        // one, 5.
        Assert.Equal(("3", "5"), (Celebration.m_animatedLevel.m_previousLevel.Value, Celebration.m_animatedLevel.m_currentLevel.Value));
        _play.Rig.Click(Celebration.m_continueButton);
        // Looks for a text among the flying children, not just for any child, because here numbers
        // fly and not only pictures.
        _play.Until(() => Celebration.m_tempFlyParent.GetInChildren<Text>() != null, "shown how the new values fly to their places");
        _play.Run(2);
        AssertFree();
    }

    [Fact]
    public void A_celebration_that_was_left_while_it_counted_changes_no_number_of_the_next_one()
    {
        const string tree = "MONSTER_HEALER_TREE";
        _play.Get<IAdminService>().GiveGuardian(CROCODILE, 30, 0);
        _play.Run(1);
        OpenAgain();
        // Starts the celebration directly, without any order to the server. The wide span from 1
        // to 30 gives the numbers something to count, so that Escape can interrupt them after 0.3
        // seconds.
        Celebration.PlayLevelUp(1, 30);
        _play.Until(() => Bonuses().Any(), "counted");
        _play.Run(0.3);
        _play.Rig.Key(Key.Escape);
        _play.Run(1);

        // Supplies the tree with material, so that a different guardian's celebration follows on
        // the same controller.
        SetMaterial(1000, tree);
        _play.Rig.Click(_play.Rig.FindAll<StrategicMapBeastsButton>().First(card => card.Name == tree).m_button);
        _play.Run(1);
        _play.Rig.Click(_play.Rig.Label("Info"));
        _play.Run(0.5);
        _play.Rig.Click(Panel.SummonButton);
        _play.Until(() => _play.Sees("Welcome, guardian!") && Celebration.m_continueButton.SceneObject.ActiveInHierarchy, "celebrated");
        _play.Run(2);
        // Needed before Assert.All, which passes on an empty sequence and would then have compared
        // nothing.
        Assert.NotEmpty(Bonuses());
        // Each row must show the text that its own modifier data yields. A count left over from
        // the crocodile would appear here as a different number.
        Assert.All(Bonuses(), row => Assert.Equal(UiTextTools.FormatModifierValueWithForcedPrefixForZero(row.ModifierData!.m_isAbsolute,
            row.ModifierData.GetAbsolute(), row.ModifierData.GetRelative(), row.ModifierData.Target, shortFormat: true), row.m_value.Value));

        // Searches anew whenever it is enumerated. Only active rows that carry an entry animation
        // count, which keeps rows of the same type without one out of the comparison.
        IEnumerable<UiSkillTabModifierEntry> Bonuses() =>
            _play.Rig.FindAll<UiSkillTabModifierEntry>().Where(row => row.SceneObject.ActiveInHierarchy && row.Get<UiModifierEntryAnimation>() != null);
    }

    [Fact]
    public void The_inventory_closes_when_the_guardian_needs_no_more_experience()
    {
        int highest = Guardians.GetMaxLevel(CROCODILE);
        // One level below the highest, so there is still use for experience and the inventory can
        // be opened from the progress bar.
        _play.Get<IAdminService>().GiveGuardian(CROCODILE, highest - 1, 0);
        _play.Run(1);
        OpenAgain();
        _play.Rig.Click(_play.Seen<UiSelectedGuardianProgress>().m_boostXpButton!);
        _play.WaitFor(DialogType.Inventory);
        _play.Get<IAdminService>().GiveGuardian(CROCODILE, highest, 0);
        // Nothing is pressed here: reaching the highest level must itself lead from the inventory
        // back to the guardian.
        _play.WaitFor(DialogType.Guardian);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(30)]
    public void More_material_is_sought_in_the_chests_that_the_player_has(int level)
    {
        _play.Get<IAdminService>().GiveGuardian(CROCODILE, level, 0);
        _play.Run(1);
        OpenAgain();
        // Without a fitting chest in the player's possession, the dialog offers no way to more
        // material.
        Assert.False(_play.Sees("Get more"));
        // Puts another dialog in place of the guardian's, so that OpenAgain really opens it anew
        // and takes the added chest into account.
        DialogType.Options.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Options);
        _play.Command("items/add", new Req.ItemBuy { itemId = "ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ASSASSIN", amount = 1 });
        OpenAgain();
        _play.Click("Get more");
        _play.WaitFor(DialogType.Inventory);
        _play.Run(1);
        // Single makes this strict: the chest has to be the only visible row, so the inventory
        // must have been filtered.
        Assert.Equal("ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ASSASSIN",
            _play.Rig.FindAll<UiInventoryItemEntry>().Single(row => row.SceneObject.ActiveInHierarchy).ItemId);
        Assert.Empty(ScreenFaults.Find(UiView.DialogManager!.GetCurrentDialog()!.Dialog!.SceneObject));
    }

    [Fact]
    public void The_city_is_silent_while_a_stage_plays_its_own_music()
    {
        Open();
        _play.Run(1);
        Assert.True(_play.Rig.FindAll<MusicView>().Single(music => music.m_track == GameTrack.Guardians).m_audio.IsPlaying);
        // While the stage's own track plays, both the city's music and its environment sounds are
        // at -80. Leaving the dialog has to bring the scene music back to 0.
        Assert.Equal((-80, -80), (GameSounds.GetVolume(GameSounds.SceneMusic), GameSounds.GetVolume(GameSounds.Environment)));
        DialogType.Inventory.OpenDialog(closeOthers: true);
        _play.WaitFor(DialogType.Inventory);
        _play.Run(1);
        Assert.Equal(0, GameSounds.GetVolume(GameSounds.SceneMusic));
    }

    [Fact]
    public void The_city_guardian_breathes_in_the_pit()
    {
        var pit = _play.Rig.FindAll<Pit>().Single();
        // The pit starts without a figure; its view is initialized only once a city guardian
        // exists.
        Assert.False(pit.Guardian3DView.Initialized);
        var orders = _play.Get<Model.Guardians.GuardianOrders>();
        // The summoning has to be answered first, because GetUniqueIdOwn is asked for the id of
        // the new guardian right after it. That is why a second passes between the two orders.
        orders.Summon(CROCODILE);
        _play.Run(1);
        orders.SetAsCityGuardian(Guardians.GetUniqueIdOwn(CROCODILE));
        _play.Run(1);
        Assert.Equal((CROCODILE, true), (pit.Guardian3DView.GuardianId, pit.Guardian3DView.Asset!.Asset!.ActiveInHierarchy));
        Assert.True(pit.ActiveEffect!.SceneObject.ActiveSelf);
    }

    [Fact]
    public void The_cage_shows_one_captive_after_the_other()
    {
        const int palace = 1, cage = 11;
        _play.Command("city/upgrade_building_to", new Req.Building { slotId = palace, newSlotId = 6 });
        var admin = _play.Get<IAdminService>();
        foreach (string kind in new[] { CROCODILE, "MONSTER_HEALER_TREE" })
        {
            admin.CaptureGuardian("", kind);
            _play.Run(1);
        }
        _play.ClickBuilding(cage);
        _play.ClickAction(UiActionButtonType.VisitBuilding);
        _play.WaitFor(DialogType.Building);
        var selector = _play.Seen<GuardianSelector>();
        // The order of the captives is not assumed: whichever comes first is remembered and must
        // return after one step forward and one back.
        string first = Figure.GuardianId;
        // A captive is told from a free guardian by the shackles on its figure.
        Assert.NotNull(Figure.Asset!.Asset!.GetInChildren<GuardianShackles>());
        _play.Rig.Click(selector.m_goRightButton);
        _play.Run(2);
        Assert.NotEqual(first, Figure.GuardianId);
        // Forward goes by the button and back by a swipe, so both controls of the selector are
        // tried.
        _play.Rig.Drag(selector.SceneObject, new(500, 0));
        _play.Run(2);
        Assert.Equal(first, Figure.GuardianId);
    }

    /// <summary>Uses the floater that appears when a guardian can be summoned.</summary>
    void Open()
    {
        // Waits until a floater is active and enabled; the half second after it gives it time to
        // settle before the click.
        _play.Until(() => _play.Rig.FindAll<UiGuardianReadyFloater>().Any(floater => floater.IsActiveAndEnabled), "told that a guardian waits");
        _play.Run(0.5);
        _play.Rig.Click(_play.Seen<UiGuardianReadyFloater>());
        WaitForFigure();
    }

    /// <summary>
    /// Opens the dialog for the crocodile without the floater, so it also works when the guardian
    /// has already been summoned. The player's own id in the selection marks the guardian as his
    /// and not as a captive.
    /// </summary>
    void OpenAgain()
    {
        UiView.SelectionModel.SelectedGuardian = new(CROCODILE, UiView.Data.PlayerDataProvider.GetId());
        DialogType.Guardian.OpenDialog(closeOthers: true);
        WaitForFigure();
        Assert.Equal(CROCODILE, Figure.GuardianId);
    }

    /// <summary>
    /// The dialog counts as open before its figure has loaded, so both are awaited in turn. The
    /// pattern is also false while the view or its asset is still null.
    /// </summary>
    void WaitForFigure()
    {
        _play.WaitFor(DialogType.Guardian);
        _play.Until(() => UiView.SelectionModel.SelectedGuardianView?.Asset is { IsLoaded: true }, "shown a guardian");
        _play.Run(1);
    }

    /// <summary>
    /// Tells whether the player can use the dialog again: top bar shown, celebration over, every
    /// panel opaque and open to the pointer, and the camera of the figure switched on.
    /// </summary>
    void AssertFree()
    {
        Assert.True(Bar.SceneObject.ActiveSelf);
        Assert.False(Celebration.IsRunning);
        Assert.All(Celebration.m_panels, panel => Assert.Equal((1, true), (panel.Alpha, panel.BlocksPointer)));
        Assert.True(_play.Rig.FindAll<Guardian3dSceneSelector>().Single().m_camera.Enabled);
    }

    /// <summary>
    /// Sends only the command and lets no time pass; the callers do that with their next Run.
    /// </summary>
    void SetMaterial(int amount, string guardian = CROCODILE) =>
        _play.Command("resource/set",
            new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_MONSTERMATERIAL_{guardian}", amount = amount }] });
}
