using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Play.Tests;

/// <summary>Plays by chance with mouse and keys. It knows no screen: it presses whatever the pointer can reach, preferring what it has pressed least.</summary>
sealed class RandomPlayer(PlayRig play, int seed)
{
    readonly Random _dice = new(seed);
    readonly Dictionary<string, int> _presses = [], _pressesByPath = [];

    /// <summary>What was done so far, oldest first.</summary>
    public List<string> Moves { get; } = [];
    public int DifferentControls => _presses.Count;

    TestRig Rig => play.Rig;

    /// <summary>Makes one move and lets a little time pass, often too little for an animation or an answer.</summary>
    public void Move()
    {
        Moves.Add(_dice.Next(100) switch
        {
            < 60 => PressControl(),
            < 73 => ClickThing(),
            < 79 => ClickAnywhere(),
            < 87 => Drag(),
            < 90 => TurnWheel(),
            < 97 => PressEscape(),
            _ => Wait(),
        });
        play.Run(_dice.Next(4) == 0 ? 0.1 : 0.6);
    }

    string PressControl()
    {
        var controls = ReachableControls.Of(Rig);
        if (controls.Count == 0) return "find nothing to press";
        // Presses on the other rows of a list count a little too, or a long list would use up all moves.
        var (control, path, name) = controls
            .Select(control => (Control: control, Path: ReachableControls.PathOf(control), Name: ReachableControls.NameOf(control)))
            .MinBy(choice => _presses.GetValueOrDefault(choice.Name) + _pressesByPath.GetValueOrDefault(choice.Path) / 2.0 + 3 * _dice.NextDouble());
        _presses[name] = _presses.GetValueOrDefault(name) + 1;
        _pressesByPath[path] = _pressesByPath.GetValueOrDefault(path) + 1;
        Rig.Click(TestRig.PointOf(control));
        if (control.Exists() && control is InputField) Rig.Type(_dice.Next(2) == 0 ? $"{_dice.Next(1000)}" : "Ka <b>7");
        return $"press {name}";
    }

    /// <summary>Something in the scene behind the interface, such as a building or a monster.</summary>
    string ClickThing()
    {
        if (UiManager.Instance?.GetSceneCamera() is not { } camera) return ClickAnywhere();
        var things = Rig.FindAll<Collider>().Where(collider => collider.IsActiveAndEnabled)
            .Select(collider => (collider.Name, Seen: camera.ToViewport(collider.Bounds.Center)))
            .Where(thing => thing.Seen is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 })
            .Select(thing => (thing.Name, Point: new Vector2(thing.Seen.X * Screen.Width, thing.Seen.Y * Screen.Height)))
            .Where(thing => TestRig.FrontMost(thing.Point)?.Get<UiScenePicker>() != null)
            .ToList();
        if (things.Count == 0) return ClickAnywhere();
        var (name, point) = things[_dice.Next(things.Count)];
        Rig.Click(point);
        return $"click {name} at {point}";
    }

    string ClickAnywhere()
    {
        var point = AnyPoint();
        Rig.Click(point);
        return $"click at {point}";
    }

    string Drag()
    {
        var from = AnyPoint();
        var to = AnyPoint();
        Rig.Press(from);
        for (int i = 1; i <= 4; i++) Rig.MoveTo(Vector2.Lerp(from, to, i / 4f));
        Rig.Release();
        return $"drag from {from} to {to}";
    }

    string TurnWheel()
    {
        if (TestRig.FrontMost(AnyPoint()) is not { } target) return "find nothing to scroll";
        int notches = _dice.Next(-5, 6);
        string move = $"turn the wheel by {notches} over {target.Name}";
        Rig.Wheel(target, notches);
        return move;
    }

    string PressEscape()
    {
        Rig.Key(Key.Escape);
        return "press Escape";
    }

    string Wait()
    {
        play.Run(8, step: 0.5f);
        return "wait";
    }

    Vector2 AnyPoint() => new(_dice.Next(Screen.Width / 10, Screen.Width * 9 / 10), _dice.Next(Screen.Height / 5, Screen.Height * 4 / 5));
}
