/*
 * Switches between city, world map and a scene that can fail, and checks which scene is active,
 * what covers the switch and which display points are reported. Enter starts the game with one or
 * both scenes kept, and GoTo dispatches the wishes and watches until no transition runs. A
 * listener added in Enter fills _reached over the whole test, while GoTo resets the two _saw
 * fields at each call, so they tell of the latest call only. FragileScene throws while its static
 * switch is on, which lets the tests see an error first and a success afterwards.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Devices;
using Tarvenor.Services.Campaigns;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Logins;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Views;
using static Tarvenor.Frame.GameConfig;

namespace Tarvenor.Play.Tests;

/// <summary>Tests switching between the city and the world map, with one of them loaded at a time and with both.</summary>
public sealed class SceneSwitchTests : IDisposable
{
    readonly PlayRig _play = new();
    readonly List<string> _reached = [];
    bool _sawLoadingScreen, _sawFade;

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// With one scene at a time, each of the two visits builds a new map, so two different WmView
    /// objects are collected. With both kept, the second visit finds the first map again, and one
    /// is collected.
    /// </summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 1)]
    public void There_and_back_twice_and_the_city_is_still_played(bool keepsBoth, int builds)
    {
        Enter(keepsBoth);
        Assert.Equal(keepsBoth, _play.Application.IsWorldmapSceneCached);
        HashSet<WmView> maps = [];
        foreach (string scene in new[] { SCENE_WORLDMAP, SCENE_ORBIT, SCENE_WORLDMAP, SCENE_ORBIT })
        {
            GoTo(scene);
            maps.UnionWith(_play.Rig.FindAll<WmView>());
            Assert.Equal([scene], Seen());
            // The map has to look at the player's home on the second visit too, when it may be the
            // kept one.
            if (scene == SCENE_WORLDMAP) Assert.Equal(new MapPlayer(_play).Home, new MapPlayer(_play).LookAt);
            // One cover excludes the other: the loading screen belongs to switches that load, the
            // fade to switches between kept scenes.
            Assert.Equal((!keepsBoth, keepsBoth), (_sawLoadingScreen, _sawFade));
        }
        // The first arrival in the city is reported as "login". Each of the four switches then
        // adds one name.
        Assert.Equal(["login", "map", "city", "map", "city"], _reached);
        Assert.Equal(builds, maps.Count);
        // An active scene may still be deaf to input, so a building is clicked and its upgrade
        // dialog opened.
        _play.ClickBuilding(slot: 1);
        _play.ClickAction(UiActionButtonType.UpgradeBuilding);
        _play.WaitFor(DialogType.Upgrade);
    }

    [Fact]
    public void One_switch_can_do_without_the_fade()
    {
        Enter(keepsBoth: true);
        // The test sets this once and does not take it back. The fade on the way home shows that
        // it holds for a single switch.
        _play.Application.IgnoreCameraFadeForNextSceneTransition = true;
        GoTo(SCENE_WORLDMAP);
        Assert.False(_sawFade);
        GoTo(SCENE_ORBIT);
        Assert.True(_sawFade);
    }

    /// <summary>
    /// All cases start in the city. Two wishes for the map make one switch. A wish for the city
    /// during the switch to the map is carried out afterwards, so both are reached. In the last
    /// case the second wish for the map replaces the one for the city, and the player stays on the
    /// map.
    /// </summary>
    [Theory]
    [InlineData("map", SCENE_WORLDMAP, SCENE_WORLDMAP)]
    [InlineData("map city", SCENE_WORLDMAP, SCENE_ORBIT)]
    [InlineData("map", SCENE_WORLDMAP, SCENE_ORBIT, SCENE_WORLDMAP)]
    public void Of_the_wishes_that_come_meanwhile_the_latest_counts(string reached, params string[] wishes)
    {
        Enter(keepsBoth: false);
        // Drops the "login" from entering, so that only the names of the wished switches are
        // compared.
        _reached.Clear();
        GoTo(wishes);
        // GoTo stops watching as soon as no transition runs, so the number of expected names
        // decides when the switches are through.
        _play.Until(() => _reached.Count >= reached.Split(' ').Length, "through all switches");
        _play.Run(3);       // waits for a switch that must not happen
        Assert.Equal(reached, string.Join(' ', _reached));
    }

    [Fact]
    public void A_scene_that_cannot_be_built_is_told_and_tried_again()
    {
        Enter(keepsBoth: false);
        // Makes the scene builders of this test assembly known to the rig, FragileScene among
        // them.
        _play.Rig.With(typeof(FragileScene).Assembly);
        FragileScene.Fails = true;
        GoTo(FragileScene.NAME);
        _play.Until(() => _play.Sees(PlayRig.RETRY) && !ShowsLoadingScreen, "told");
        Assert.Single(_play.Rig.Errors);
        _play.Rig.Errors.Clear();

        FragileScene.Fails = false;
        _play.Click(PlayRig.RETRY);
        _play.Until(() => _play.Application.CurrentSceneName == FragileScene.NAME, "there");
    }

    [Fact]
    public void A_dialog_that_cannot_be_built_is_told_and_tried_again_at_the_next_click()
    {
        Enter(keepsBoth: false);
        _play.Rig.With(typeof(FragileScene).Assembly);
        // The loader of the info dialog is pointed at the failing scene, so the error arises where
        // the dialog is loaded. Later only the name is put back. Fails stays true, which no longer
        // matters to this loader.
        var loader = _play.Rig.FindAll<UiSceneLoader>().Single(l => l.SceneName == "Dialog.Info");
        (loader.m_sceneName, FragileScene.Fails) = (FragileScene.NAME, true);
        _play.ClickBuilding(slot: 1);
        _play.Until(() => _play.Sees("Error"), "told");
        Assert.Single(_play.Rig.Errors);
        _play.Rig.Errors.Clear();

        loader.m_sceneName = "Dialog.Info";
        _play.Click("OK");
        _play.Run(1);
        _play.ClickBuilding(slot: 1);
        _play.WaitFor(DialogType.Info);
    }

    /// <summary>
    /// The loading screen is recognised by an active login view, as no separate object is looked
    /// for.
    /// </summary>
    bool ShowsLoadingScreen => _play.Rig.FindAll<UiLogin>().Any(login => login.SceneObject.ActiveInHierarchy);

    void Enter(bool keepsBoth)
    {
        // A threshold of 0 keeps both scenes loaded, and the largest possible one keeps a single
        // scene. It is set before the start, and the listener is added before the city is reached,
        // or "login" would be missed.
        ApplicationInfo.AdditiveSceneLoadingThreshold = keepsBoth ? 0 : long.MaxValue;
        _play.Start();
        _play.Get<CrmSignals.CrmDisplaypointReachedSignal>().AddListener(_reached.Add);
        _play.PlayUntilCity();
        _play.Run(2);
    }

    void GoTo(params string[] scenes)
    {
        _sawLoadingScreen = _sawFade = false;
        foreach (string scene in scenes) _play.Get<SwitchSceneSignal>().Dispatch(scene);
        // The condition also takes samples: each check notes whether a cover is showing, because
        // both may be gone once the transition has ended.
        _play.Until(() =>
        {
            _sawLoadingScreen |= ShowsLoadingScreen;
            _sawFade |= UiManager.IsCameraFadePlaying;
            return !_play.Application.InSceneTransition;
        }, "there");
        _play.Run(2);
    }

    /// <summary>Returns the game scenes with active objects.</summary>
    static IEnumerable<string> Seen() => new[] { SCENE_ORBIT, SCENE_WORLDMAP }.Where(name =>
    {
        List<SceneObject> roots = [];
        // A scene that is not loaded gives no roots and so does not count as seen.
        Engine.Scenes.Find(name)?.Roots(roots);
        return roots.Exists(root => root.ActiveInHierarchy);
    });

    [SceneBuilder(NAME)]
    sealed class FragileScene : ISceneBuilder
    {
        public const string NAME = "fragile";

        public static bool Fails { get; set; }

        public IEnumerable<float> Build(SceneBuild b)
        {
            // In an iterator this is thrown at the first step and not at the call of Build, so the
            // error comes while the scene is being built.
            if (Fails) throw new InvalidOperationException("no scene");
            b.Object("Root");
            yield return 1;
        }
    }
}
