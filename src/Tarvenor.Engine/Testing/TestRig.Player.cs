using System.Text;

namespace Tarvenor.Engine.Testing;

/// <summary>Simulated mouse and keyboard input. Events are processed like real ones, and each call runs the frames that it needs.</summary>
public sealed partial class TestRig
{
    Vector2 _mouse;

    /// <summary>Returns the centre of a control or object on the screen.</summary>
    public static Vector2 PointOf(EngineObject target) => HitTest.MiddleOf(RectOf(target));

    /// <summary>Returns the object that a click at this point would reach.</summary>
    public static SceneObject? FrontMost(Vector2 point) => HitTest.FrontMost(point, out _);

    /// <summary>The current mouse cursor.</summary>
    public static PointerShape Cursor => ((NullWindow)Host.Window).Pointer;

    public void MoveTo(EngineObject target) => MoveTo(Aim(target));
    public void MoveTo(Vector2 point)
    {
        _mouse = point;
        Input.Feed(new(WindowEventKind.Moved, Position: point));
        Step();
    }

    /// <param name="clicks">2 for the second press of a double click. By default each press counts as a first one, however quickly it follows.</param>
    public void Press(Vector2 point, int clicks = 1)
    {
        MoveTo(point);
        Input.Feed(new(WindowEventKind.ButtonDown, Position: point, Clicks: clicks));
        Step();
    }
    public void Press(EngineObject target) => Press(Aim(target));

    public void Release()
    {
        Input.Feed(new(WindowEventKind.ButtonUp, Position: _mouse));
        Step();
    }

    /// <summary>Clicks the front-most object at this point. A covered button does not react.</summary>
    public void Click(Vector2 point)
    {
        Press(point);
        Release();
    }
    public void Click(EngineObject target) => Click(Aim(target));

    /// <param name="between">Called between the two clicks.</param>
    public void DoubleClick(Vector2 point, Action? between = null)
    {
        Click(point);
        between?.Invoke();
        Press(point, clicks: 2);
        Release();
    }
    public void DoubleClick(EngineObject target, Action? between = null) => DoubleClick(Aim(target), between);

    /// <summary>The movement in pixels is distributed evenly over the frames.</summary>
    public void Drag(EngineObject target, Vector2 delta, int frames = 10)
    {
        var from = Aim(target);
        Press(from);
        for (int i = 1; i <= frames; i++) MoveTo(from + delta * i / frames);
        Release();
    }

    /// <summary>Positive values scroll away from the user.</summary>
    public void Wheel(EngineObject target, float notches)
    {
        MoveTo(target);
        Input.Feed(new(WindowEventKind.Wheel, Delta: new(0, notches)));
        Step();
    }

    public void Type(string text)
    {
        Input.Feed(new(WindowEventKind.Text, Text: text));
        Step();
    }

    public void Key(Key key, bool shift = false, bool control = false)
    {
        var modifiers = (shift ? KeyModifiers.Shift : 0) | (control ? KeyModifiers.Control : 0);
        Input.Feed(new(WindowEventKind.KeyDown, (int)key, Modifiers: modifiers));
        Input.Feed(new(WindowEventKind.KeyUp, (int)key, Modifiers: modifiers));
        Step();
    }

    /// <summary>Returns the hierarchy of active objects with their components.</summary>
    public string Tree()
    {
        var text = new StringBuilder();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Objects) Write(root, text, 0);
        return text.ToString();
    }

    /// <summary>Runs a frame first, so that new and moved objects are at their final position.</summary>
    Vector2 Aim(EngineObject target)
    {
        Step();
        return PointOf(target);
    }

    static void Write(SceneObject o, StringBuilder text, int depth)
    {
        if (!o.ActiveInHierarchy) return;
        text.Append(' ', depth * 2).Append(o.Name);
        for (int i = 0; i < o.Count; i++) text.Append(i == 0 ? ": " : ", ").Append(o.Components[i].GetType().Name);
        text.AppendLine();
        for (int i = 0; i < o.Transform.ChildCount; i++) Write(o.Transform.Child(i).SceneObject, text, depth + 1);
    }

    static RectTransform RectOf(EngineObject target) =>
        (target as SceneObject ?? ((Component)target).SceneObject).Rect ?? throw new ArgumentException($"\"{target.Name}\" has no rectangle to click");
}
