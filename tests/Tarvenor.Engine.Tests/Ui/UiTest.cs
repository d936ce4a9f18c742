namespace Tarvenor.Engine.Tests.Ui;

/// A test with a user interface: boxes on a screen of 1920 × 1080, placed by their middle.
public abstract class UiTest : RigTest
{
    readonly SceneObject _screen = new("screen", null, rect: true);

    protected UiTest()
    {
        _screen.Rect!.Hang(Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero, new(1920, 1080));
        HitTest.Source = at => Find(_screen, at);
        new SceneObject("UIEventSystem").Add<EventSystem>();
    }

    protected SceneObject Box(string name, float x = 0, float y = 0, float width = 100, float height = 100, SceneObject? parent = null)
    {
        var o = new SceneObject(name, parent ?? _screen, rect: true);
        o.Rect!.AnchoredPosition = new(x, y);
        o.Rect.SizeDelta = new(width, height);
        return o;
    }

    static SceneObject? Find(SceneObject o, Vector2 at)
    {
        if (!o.ActiveInHierarchy) return null;
        for (int i = o.Transform.ChildCount - 1; i >= 0; i--)
            if (Find(o.Transform.Child(i).SceneObject, at) is { } found) return found;
        var local = o.Transform.ToLocal(new(at, 0));
        return o.Name != "screen" && o.Rect!.Rect.Contains(new(local.X, local.Y)) ? o : null;
    }
}
