namespace Tarvenor.Engine.Tests.Ui;

/// <summary>Base class for tests of the user interface, with boxes on a screen of 1920 × 1080 that are positioned by their centre.</summary>
public abstract class UiTest : RigTest
{
    protected readonly SceneObject Screen = new("screen", null, rect: true);

    protected UiTest()
    {
        Screen.Add<Canvas>();
        new SceneObject("UIEventSystem").Add<EventSystem>();
    }

    protected SceneObject Box(string name, float x = 0, float y = 0, float width = 100, float height = 100, SceneObject? parent = null)
    {
        var o = new SceneObject(name, parent ?? Screen, rect: true);
        o.Rect!.AnchoredPosition = new(x, y);
        o.Rect.SizeDelta = new(width, height);
        o.Add<EmptyGraphic>();
        return o;
    }
}
