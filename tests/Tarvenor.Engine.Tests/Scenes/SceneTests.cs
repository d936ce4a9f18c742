/*
 * Checks how scenes are loaded, replaced and kept, using the small builders nested at the end of
 * the class. The constructor registers this assembly with the rig, which lets the tests name a
 * scene by the string in its SceneBuilder attribute. Most builders place a Probe, so the log shows
 * when the old scene ends and the new one wakes. A build is an iterator that can pause, and its
 * objects wake after it has finished.
 */
using System.Collections;

namespace Tarvenor.Engine.Tests.Scenes;

using Scenes = Tarvenor.Engine.Scenes;

public sealed class SceneTests : RigTest
{
    /// <summary>
    /// Must come before the first load, which finds its builder by name.
    /// </summary>
    public SceneTests() => Rig.With(typeof(SceneTests).Assembly);

    [Fact]
    public void Single_load_replaces_all_but_the_permanent_scene()
    {
        Rig.Load("test_ui");
        Rig.Load("test_map");
        Logged("wake:ui on:ui first:ui wake:map on:map first:map");
        Rig.Load("test_map", LoadMode.Additive);
        Log.Clear();
        Rig.Load("test_city");
        // Both loaded copies of the map are switched off and ended before the new scene wakes,
        // while the permanent ui scene logs nothing.
        Logged("off:map off:map end:map end:map wake:city wake:second on:city on:second first:city first:second");
        Assert.Equal("test_ui,test_city", string.Join(",", Scenes.Loaded.Select(s => s.Name)));
        Assert.Equal("test_city", Scenes.Active.Name);
    }

    [Fact]
    public void Waiting_routine_goes_on_after_the_first_frames_in_the_same_frame()
    {
        static IEnumerator Load()
        {
            yield return Scenes.Load("test_map", LoadMode.Additive);
            Log.Add("loaded" + Time.Frame);
        }
        new SceneObject("o").Add<Marked>().StartCoroutine(Load());
        Rig.Step();
        // The load started before the step is finished in frame 1, and the routine goes on in that
        // same frame, after the first frames of the new objects.
        Logged("wake:map on:map first:map loaded1");
    }

    [Fact]
    public void Load_that_fails_half_way_leaves_the_old_scene()
    {
        Rig.Load("test_map");
        Log.Clear();
        Assert.Equal("no model", Rig.Load("test_broken").Error?.Message);
        // The empty log shows two things: the half-built object never woke, and the old scene was
        // not switched off for a load that failed.
        Logged("");
        Failed("no model");
        Assert.Equal("test_map", Scenes.Active.Name);
        Assert.Single(Scenes.Loaded);
    }

    [Fact]
    public void What_an_old_scene_creates_at_its_end_joins_the_new_one()
    {
        Rig.Load("test_map");
        SceneObject? made = null;
        new SceneObject("x").Add<Probe>(p => p.Do = (_, step) =>
        {
            // Runs while the old scene is being removed. An object assigned to that scene would
            // die with it, so it must already belong to the new one.
            if (step == "end") (made = new SceneObject("m")).Add<Marked>();
        });
        Rig.Load("test_city");
        Assert.Equal("test_city", made!.Scene!.Name);
        Assert.True(made.ActiveInHierarchy);
    }

    [Fact]
    public void Survivors_outlive_a_single_load()
    {
        Rig.Load("test_map");
        var o = new SceneObject("o");
        o.SurviveLoads();
        Rig.Load("test_city");
        Assert.True(o.ActiveInHierarchy);
        // A survivor belongs to no scene, which is why replacing the scenes does not reach it.
        Assert.Null(o.Scene);
    }

    [SceneBuilder("test_ui")]
    sealed class UiScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            b.Permanent = true;
            b.Object("ui").Add<Probe>();
            yield break;
        }
    }

    [SceneBuilder("test_city")]
    sealed class CityScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            b.Object("city").Add<Probe>();
            // Splits the build in two. The log above has "wake:city wake:second" before "on:city",
            // so the first half does not wake during the pause.
            yield return 0.5f;
            // Created without the builder's help, the object still wakes and is enabled together
            // with the rest of the scene.
            new SceneObject("second").Add<Probe>();
        }
    }

    [SceneBuilder("test_map")]
    sealed class MapScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            b.Object("map").Add<Probe>();
            yield break;
        }
    }

    [SceneBuilder("test_broken")]
    sealed class BrokenScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            b.Object("half").Add<Probe>();
            // The pause makes the build fail in its second part, when an object already exists
            // that has to be dropped.
            yield return 0.5f;
            throw new InvalidOperationException("no model");
        }
    }
}
