using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Client.Tests.Ui.Kit;

public sealed class FocusRingTests : IDisposable
{
    readonly WidgetRig _screen = new();

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void Tab_frames_a_picture_until_it_leads_on()
    {
        _screen.Canvas.Add<FocusRing>();
        var line = _screen.Canvas.Line();
        var picture = line.Icon("symbol/power", 100).SceneObject;
        picture.Add<EmptyGraphic>();
        picture.Add<Button>();
        var info = line.Tool(Sign.Info);
        _screen.Rig.Step(1);
        foreach (var (control, isFramed) in new[] { (picture, true), (info.SceneObject, false), (picture, true) })
        {
            _screen.Rig.Key(Key.Tab);
            _screen.Rig.Step(2);
            Assert.Equal(control, EventSystem.Current!.Selected);
            Assert.Equal(isFramed ? 1 : 0, _screen.Rig.FindAll<Plate>().Count(plate => plate.Look == Looks.ChoiceFocused));
        }
    }
}
