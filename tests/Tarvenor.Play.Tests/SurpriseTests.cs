using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Hud.Banners;

namespace Tarvenor.Play.Tests;

/// <summary>Finds what is out of date in the city or around it after an event: both must look as after a restart of the game.
/// New buildings and displays are covered without a change here.</summary>
public sealed class SurpriseTests : IDisposable
{
    /// <summary>A plundered city burns for an hour.</summary>
    const int LONGEST_EFFECT = 3700;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    /// <param name="scene">Where the player is at that moment.</param>
    [Theory]
    [InlineData(GameConfig.SCENE_ORBIT)]
    [InlineData(GameConfig.SCENE_WORLDMAP)]
    public void After_a_surprise_the_city_looks_as_after_a_restart(string scene)
    {
        List<string> faults = [];
        foreach (var (name, happen) in new Surprises(_play).All)
        {
            GoTo(scene);
            happen();
            _play.Run(LONGEST_EFFECT, step: 2);
            GoTo(GameConfig.SCENE_ORBIT);
            AnyScreen.CloseAll(_play);
            var seen = Look();
            _play.Reload();
            _play.Run(5);
            AnyScreen.CloseAll(_play);
            var fresh = Look();
            faults.AddRange(OnlyIn(seen, fresh).Select(line => $"{name}: only before the restart: {line}"));
            faults.AddRange(OnlyIn(fresh, seen).Select(line => $"{name}: only after the restart: {line}"));
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>Leaves out the parts of an object that is named already.</summary>
    static IEnumerable<string> OnlyIn(HashSet<string> some, HashSet<string> others)
    {
        HashSet<string> lines = [.. some.Except(others)];
        return lines.Where(line => !lines.Contains(line[..Math.Max(0, line.LastIndexOf('/'))]));
    }

    void GoTo(string scene)
    {
        if (_play.Application.CurrentSceneName == scene) return;
        _play.Get<SwitchSceneSignal>().Dispatch(scene);
        _play.Until(() => !_play.Application.InSceneTransition && _play.Application.CurrentSceneName == scene, $"in {scene}");
        _play.Run(3);
    }

    /// <summary>The active objects of the city, its effects at work, and the texts of the interface except for banners, which come and go.</summary>
    HashSet<string> Look()
    {
        List<Text> banners = [];
        foreach (var banner in _play.Rig.FindAll<UiNotification>()) banner.GetAllInChildren(banners);
        HashSet<string> seen = [.. _play.Rig.VisibleTexts().Except(banners.Select(text => text.Value)).Select(AnyScreen.WithoutNumbers)];
        List<SceneObject> roots = [];
        Scenes.Find(GameConfig.SCENE_ORBIT)!.Roots(roots);
        foreach (var root in roots) Walk(root, "");
        return seen;

        void Walk(SceneObject at, string path)
        {
            if (!at.ActiveInHierarchy) return;
            seen.Add(path += $"/{at.Name}");
            if (at.Get<ParticleSystem>() is { IsActiveAndEnabled: true, IsPlaying: true }) seen.Add($"{path} at work");
            for (int i = 0; i < at.Transform!.ChildCount; i++) Walk(at.Transform.Child(i).SceneObject, path);
        }
    }
}
