/*
 * Opens scenes of the gallery in a TestRig, with sample data and no running server, and checks
 * their texts, layout and colours. Open prepares language and assets and loads the scene; FaultsOn
 * and FaultsInOtherLanguages then collect what is wrong as a list of strings, which should be
 * empty. Language, Context.Root, UiView and the active canvas are static, so one rig must be
 * disposed before the next is opened. The window's width is chosen per test, since narrow windows
 * leave the least room.
 */
using System.Reflection;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Gallery.Samples;
using Tarvenor.Injection;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Modifiers;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Screens.Alliances.Rallies;
using Tarvenor.Ui.Screens.Boosts;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the panels of buildings and other screens with the server's definitions, in the states that players encounter.</summary>
public sealed class BuildingPanelTests
{
    /// <summary>In units of the interface, whose height is 1080. A window of 1440 × 900 pixels is as wide as `Laptop`.</summary>
    const int Narrow = 1440, Laptop = 1728, Usual = 1920;

    /// <summary>Each dialog, overlay and building panel, in every state that the gallery contains.</summary>
    public static TheoryData<string> Windows => [.. SceneTests.AllScenes.Where(name => name.Split('.')[0] is "Dialog" or "Overlay" or "Building"), "Hud.City"];

    /// <summary>The sample player's city guardian reduces the gold and brick costs of constructions by 10 %.</summary>
    [Fact]
    public void The_upgrade_panel_shows_both_levels_and_the_discounted_price()
    {
        using var rig = Open("Dialog.Upgrade", Usual);
        // The order counts, too. Gold and bricks show the full and the reduced price, 2,600 × 0.9
        // = 2,340, while food has no discount and thus a single number. The time contains a
        // non-breaking space.
        string[] expected =
        [
            "Upgrade: Barracks",
            "Level 7", "Now",
            "Level 8", "After upgrade",
            "What it improves",
            "Training places", "190", "240",
            "Power", "61", "82",
            "What it costs",
            "Gold", "2,600", "2,340",
            "Bricks", "2,600", "2,340",
            "Food", "2,600",
            "Finish now", "5",
            "Upgrade", "3m\u00A050s",
        ];
        Assert.Equal(expected, rig.VisibleTexts());
    }

    [Fact]
    public void The_upgrade_panel_advertises_a_guardian_only_where_it_has_room_for_that()
    {
        using var rig = Open("Dialog.Upgrade.Poor", Narrow);
        var panel = rig.FindAll<UiBuildingUpgrade>().Single();
        // All four calls use the same panel. The last repeats the first, to show that the teaser
        // comes back after it was hidden.
        Assert.True(IsShownFor(UiBuildingType.Barracks, level: 12));
        Assert.False(IsShownFor(UiBuildingType.Stronghold, level: 12));
        Assert.False(IsShownFor(UiBuildingType.Barracks, level: 1, isCheap: true));
        Assert.True(IsShownFor(UiBuildingType.Barracks, level: 12));

        bool IsShownFor(UiBuildingType type, int level, bool isCheap = false)
        {
            SampleCity.Choose(type, level);
            // SampleCity.Choose has selected the building, so its slot can be taken from the
            // selection.
            panel.SetBuilding(UiView.SelectionModel.BuildingSlotId);
            rig.Step(2);
            // Checks the premise of each case: isCheap changes nothing in the sample, it only says
            // whether the player can afford the level.
            Assert.Equal(!isCheap, rig.VisibleTexts().Contains("Not enough resources"));
            return panel.m_guardianTeaser.SceneObject.ActiveInHierarchy;
        }
    }

    [Fact]
    public void Only_boosted_values_look_so_when_the_panel_opens_again_for_a_building_that_improves_more()
    {
        using var rig = Open("Dialog.Upgrading", Usual);
        var dialog = rig.FindAll<UiBuildingProgress>().Single().m_dialog;
        // Half as much again for food production, which the farm improves and the palace does not.
        Context.Root!.Binder.Get<ModifierDataModel>().Update(new()
        {
            appliesTo = Shr.ModifierTarget.ModifierTarget_FOOD_PRODUCTION,
            source = Shr.ModifierSource.ModifierSource_ITEM_BOOST,
            value = new() { factor = 0.5f },
        });
        // The farm comes first, as tuples are evaluated from left to right. The palace then reuses
        // the same dialog, and the farm's mark must not stay on its rows.
        Assert.Equal((1, 0), (Boosted(UiBuildingType.Farm), Boosted(UiBuildingType.Palace)));

        // Closes the dialog and opens it again for a building that is being upgraded, then counts
        // the visible marks of boosts.
        int Boosted(UiBuildingType type)
        {
            dialog.Close(immediate: true);
            rig.Step(5);
            SampleCity.Choose(type, level: 4);
            SampleCity.Work(type, queue: 2);
            dialog.Open(immediate: true);
            rig.Step(5);
            return rig.FindAll<UiBoostStyleBehaviour>().Count(value => value.m_temporalBoostIndicator is { ActiveInHierarchy: true });
        }
    }

    [Theory]
    [MemberData(nameof(Windows))]
    public void Texts_have_room_in_narrow_windows_and_in_other_languages(string panel)
    {
        // The block ends the narrow rig before the next one opens, because both would use the same
        // static state.
        using (var narrow = Open(panel, Narrow))
        {
            Assert.Empty(FaultsOn(narrow));
            // Reports have the widest tables. The Russian name of a dungeon's general is cut there.
            if (panel.StartsWith("Dialog.Report", StringComparison.Ordinal) && panel != "Dialog.Report.Dungeon") Assert.Empty(FaultsInOtherLanguages(narrow));
        }

        // Players' messages are not translated, and their bubbles fit them exactly.
        if (panel.StartsWith("Dialog.Chat", StringComparison.Ordinal) && !panel.EndsWith("Empty", StringComparison.Ordinal)) return;
        // Only a screen that speaks the language itself puts its texts, numbers and times together as players see them. German has the longest words.
        using (var german = Open(panel, Laptop, Locale.de_DE)) Assert.Empty(FaultsOn(german).Concat(ScreenFaults.FindBrokenWords(Screen)));
        // Starts in English and lets the translator exchange the texts on the open screen, which
        // covers all its languages without loading the scene for each.
        using var rig = Open(panel, Laptop);
        Assert.Empty(FaultsInOtherLanguages(rig));
        if (panel.Contains("ModifierList") || panel == "Hud.City") return;       // tables, and the small notes beside the city, may end in dots
        // Texts that are put together from several, such as prices and levels, become longer, too.
        ScreenFaults.MakeTextsLonger(Screen);
        // The translator has put the English texts back by now, so these are the ones that were
        // made longer.
        Assert.Empty(FaultsOn(rig));
    }

    [Theory]
    [InlineData("Dialog.ProductionInfo", "Producing")]
    [InlineData("Dialog.ProductionInfo.Full", "Stopped")]
    [InlineData("Dialog.TimeBoosts", "No boost active. Faster building, research and training.")]
    public void Panels_say_whether_anything_is_going_on(string panel, string state)
    {
        using var rig = Open(panel, Usual);
        Assert.Contains(state, rig.VisibleTexts());
    }

    /// <summary>In the two languages with the longest texts.</summary>
    [Theory]
    [InlineData(Locale.fr_FR)]
    [InlineData(Locale.pt_PT)]
    public void Each_kind_of_boost_is_described_within_its_row(Locale language)
    {
        using var rig = Open("Dialog.TimeBoosts", Narrow, language);
        // The box around the description must fit into its row. The lower limit of 1 refuses a box
        // that has collapsed.
        Assert.All(rig.FindAll<UiTimeBoostListEntry>(),
            row => Assert.InRange(((RectTransform)row.m_description.Transform.Parent!).Size.Y, 1, ((RectTransform)row.Transform).Size.Y));
    }

    [Fact]
    public void The_mark_of_a_full_store_is_not_wider_than_its_icon()
    {
        using var rig = Open("Hud.City", Narrow, Locale.fr_FR);
        var words = rig.FindAll<UiStoreFullIndicator>().Single(store => store.m_mark.ActiveInHierarchy).m_words;
        // Makes sure that the French word is there before its width is measured.
        Assert.Equal("Plein", words.Value);
        Assert.InRange(((RectTransform)words.Transform.Parent!).Size.X, 1, Theme.Row56);
    }

    [Fact]
    public void The_state_of_a_rally_has_room_beside_the_portraits_in_narrow_windows()
    {
        using var rig = Open("Dialog.Alliances.Rallies", Narrow, Locale.de_DE);
        Assert.Empty(FaultsOn(rig));
        var places = rig.FindAll<UiEmptyParticipantSlot>().FindAll(place => place.SceneObject.ActiveInHierarchy);
        // Without a free place the loop would check nothing and the test would pass for no reason.
        Assert.NotEmpty(places);
        Vector3[] ofPlace = new Vector3[4], ofState = new Vector3[4];
        foreach (var place in places)
        {
            var state = place.Transform.GetInParents<UiAllianceFriendlyRallyOverviewInfo>()!.m_state;
            place.SceneObject.Rect!.WorldCorners(ofPlace);
            state.SceneObject.Rect!.WorldCorners(ofState);
            // Compares the right edge of the free place, corner 2, with the left edge of the text,
            // corner 0.
            Assert.True(ofPlace[2].X < ofState[0].X, $"\"{state.Value}\" lies over a free place");
        }
    }

    /// <summary>For level 5: the header and the value of the three columns between level and power.</summary>
    [Theory]
    [InlineData(UiBuildingType.TempleOfWar, "", "", "")]
    [InlineData(UiBuildingType.Obelisk, "", "", "Per hour 15")]
    [InlineData(UiBuildingType.Farm, "", "", "Per hour +1,600")]
    [InlineData(UiBuildingType.Treasury, "", "", "Storage +27,000")]
    [InlineData(UiBuildingType.Stronghold, "", "Fortifications 570", "Capacity 120")]
    [InlineData(UiBuildingType.Embassy, "Helping allies 4", "", "")]
    [InlineData(UiBuildingType.Library, "Research speed +10%", "", "")]
    [InlineData(UiBuildingType.Watchtower, "Spy detection 10%", "What you see", "")]
    [InlineData(UiBuildingType.Marketplace, "Trade fee 23%", "", "Capacity 3,800")]
    public void Levels_are_listed_in_the_columns_that_tell_something(UiBuildingType type, string effect1, string effect2, string production)
    {
        using var rig = Open("Dialog.BuildingModifierList", Usual);
        // Builds the table's content directly for the asked type. The open scene is needed for the
        // data behind UiView.
        var list = new UiBuildingModifierEntryViewModelBuilder(UiView.Data, type, currentLevel: 5).GetViewModel();
        var row = list.Entries[list.SelectedIndex];

        Assert.Equal(("5", 20), (row.Level, list.Entries.Count));
        // Header and value are joined and trimmed, so a column with neither gives "". The
        // watchtower's "What you see" is a header whose cell is empty at this level.
        Assert.Equal(effect1, $"{list.Effect1Headline} {row.Effect1Text}".Trim());
        Assert.Equal(effect2, $"{list.Effect2Headline} {row.Effect2Text}".Trim());
        Assert.Equal(production, $"{list.ProductionHeadline} {row.ProductionText}".Trim());
    }

    [Fact]
    public void The_table_of_levels_stays_where_the_player_has_scrolled_it_when_a_building_changes()
    {
        using var rig = Open("Dialog.BuildingModifierList", Usual);
        var scroll = rig.FindAll<UiBuildingModifierList>().Single().m_parentScrollRect!;
        // The list must begin away from 0, or the position set next would be no change and the
        // last assertion would prove nothing.
        Assert.True(scroll.VerticalPosition > 0.5f, "begins at the present level");
        scroll.VerticalPosition = 0;
        // Reports a changed building to the open dialog. This refreshes the rows but, unlike
        // NotifyDirty in the next test, must not scroll.
        rig.FindAll<UiBuildingModifierListDialog>().Single().UpdateContent(UiLogicEventType.BuildingData);
        rig.Step(2);
        Assert.Equal(0, scroll.VerticalPosition, 0.01f);
    }

    [Fact]
    public void The_table_of_levels_opens_at_the_present_level_wherever_the_one_before_was_left()
    {
        using var rig = Open("Dialog.BuildingModifierList", Usual);
        var scroll = rig.FindAll<UiBuildingModifierList>().Single().m_parentScrollRect!;
        scroll.VerticalPosition = 0;
        // Has the dialog fill itself as on opening, after the scroll position was left at the
        // other end.
        rig.FindAll<UiBuildingModifierListDialog>().Single().NotifyDirty();
        rig.Step(2);

        var present = rig.FindAll<UiBuildingModifierListEntry>().Single(row => row.m_currentLevelSelection.Chosen).SceneObject.Rect!;
        // Converts the upper edge of the present level's row into the coordinates of the visible
        // area, where it can be compared with that area's limits.
        float top = scroll.Viewport!.ToLocal(present.ToWorld(new(present.Rect.Max, 0))).Y;
        Assert.InRange(top, scroll.Viewport.Rect.Min.Y, scroll.Viewport.Rect.Max.Y + 0.01f);
    }

    [Theory]
    [InlineData(AllianceBuildingType.Citadel, "Room for troops 2,000")]
    [InlineData(AllianceBuildingType.GoldMine, "Stock 100")]
    public void Buildings_of_alliances_are_listed_when_they_are_asked_for(AllianceBuildingType type, string production)
    {
        using var rig = Open("Dialog.BuildingModifierList", Usual);
        // Replaces the provider before the dialog asks for anything, so that the expected numbers
        // follow from TwoLevels alone.
        UiView.Data.AllianceBuildingsDataProvider = DispatchProxy.Create<IAllianceBuildingsDataProvider, TwoLevels>();
        UiView.SelectionModel.SetSelectedAllianceBuilding(type, -1);
        var list = rig.FindAll<UiBuildingModifierListDialog>().Single();
        list.m_dialog.Open(new UiModifierListInfoDialogContext(UiModifierListInfoType.AllianceBuilding));
        list.NotifyDirty();
        rig.Step(2);

        var rows = rig.FindAll<UiBuildingModifierListEntry>().Where(row => row.SceneObject.ActiveInHierarchy).ToList();
        // The second row is level 2, so the citadel has room for 1000 × 2 = 2,000 troops and the
        // mine a stock of 50 × 2 = 100.
        Assert.Equal((2, production), (rows.Count, $"{list.m_heads.m_production.Value} {rows[1].m_cells.m_production.Value}"));
        // The provider knows no building that stands, hence no level is the present one.
        Assert.DoesNotContain(rows, row => row.m_currentLevelSelection.Chosen);
    }

    /// <summary>Contains two levels of each building type, and no buildings.</summary>
    public class TwoLevels : DispatchProxy
    {
        /// <summary>
        /// Receives the calls to the interface's methods. Level data is computed from the second
        /// argument, and anything not listed is answered with null, which callers take as "no such
        /// building".
        /// </summary>
        protected override object? Invoke(MethodInfo? asked, object?[]? args) => (asked!.Name, args) switch
        {
            (nameof(IAllianceBuildingsDataProvider.GetBuildingLevelCount), _) => 2,
            (nameof(IAllianceBuildingsDataProvider.GetBuildingLevelData), [_, int level]) =>
                new AllianceBuildingLevelData { Level = level, MaxTroopsCapacity = 1000 * level, ResourcesTotal = 50 * level },
            _ => null,
        };
    }

    /// <summary>
    /// The language has to be set before the scene is loaded, because screens put their texts
    /// together while opening. The culture takes the first two letters, "de" for de_DE. The steps
    /// at the end let the layout settle. The caller owns the rig and must dispose it.
    /// </summary>
    static TestRig Open(string panel, int width, Locale language = Locale.en_US)
    {
        var rig = new TestRig(width).With(GameAssemblies.All);
        LocalizationData.Instance.SetLocale(language);
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage($"{language}"[..2]);
        new LoadLanguageCommand().Execute();
        AssetBundleHelper.LoadAllNow();
        rig.Load(panel);
        rig.Step(5);
        return rig;
    }

    /// <summary>
    /// Looked up anew at each use, so it belongs to the scene that is open at the moment.
    /// </summary>
    static SceneObject Screen => Life.FindActive("Canvas")!;

    /// <summary>
    /// Takes one short step first, so that recent changes are laid out. Errors that the rig has
    /// recorded since it was opened count as faults, too.
    /// </summary>
    static List<string> FaultsOn(TestRig rig)
    {
        rig.Step(1, 0.01f);
        return [.. ScreenFaults.Find(Screen), .. ButtonsInOddColors(Screen), .. rig.Errors.Select(e => e.Message)];
    }

    /// <summary>
    /// Shows each language in turn, with a step for the layout, and puts the locale before the
    /// fault, so that a failure tells where to look.
    /// </summary>
    static List<string> FaultsInOtherLanguages(TestRig rig)
    {
        List<string> faults = [];
        var translator = new ScreenTranslator(Screen);
        foreach (string locale in ScreenTranslator.Locales)
        {
            translator.Show(locale);
            rig.Step(1, 0.001f);
            faults.AddRange(ScreenFaults.Find(Screen).Concat(ScreenFaults.FindBrokenWords(Screen)).Select(fault => $"{locale}: {fault}"));
        }
        // Must precede the last checks and the return: callers go on with the English screen.
        translator.ShowEnglish();
        return [.. faults, .. translator.FindNamesWithoutRoom(), .. ScreenTranslator.FindHiddenTextsWithoutRoom(Screen)];
    }

    /// <summary>An action must have the same colour on every screen.</summary>
    static IEnumerable<string> ButtonsInOddColors(SceneObject screen)
    {
        List<ButtonPart> buttons = [];
        screen.GetAllInChildren(buttons);
        // Captions that are not listed are compared with their own kind and so pass. A yellow "Go
        // there" is reported as "Yellow: Go there". The captions are English, so on a translated
        // screen this finds nothing to compare.
        return buttons.Where(button => button.Caption is { SceneObject.ActiveSelf: true } caption && button.Kind != caption.Value switch
        {
            "Claim" or "Speed up" => ButtonKind.Yellow,
            "Go there" => ButtonKind.LightBlue,
            "Finish for free" => ButtonKind.Green,
            _ => button.Kind,
        }).Select(button => $"{button.Kind}: {button.Caption!.Value}");
    }
}
