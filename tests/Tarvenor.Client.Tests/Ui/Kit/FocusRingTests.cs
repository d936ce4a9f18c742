/*
 * Checks that the keyboard focus can be seen, by reading the looks of the plates on a canvas. One
 * test presses Tab and counts the frames that FocusRing draws around a control. The other asks
 * each control's IControlLook directly for its states, without any key or mouse input, and
 * compares the results.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Client.Tests.Ui.Kit;

public sealed class FocusRingTests : IDisposable
{
    readonly WidgetRig _screen = new();

    public void Dispose() => _screen.Dispose();

    /// <summary>
    /// The picture has only a Button and an empty graphic, so the ring must frame it. The tool
    /// button gets no such frame, and the third Tab leads back to the picture, which must be framed
    /// again.
    /// </summary>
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

    /// <summary>Otherwise nobody sees what Enter would press: a chosen row beside it has a frame, too, and so has what lies under a resting mouse.</summary>
    [Fact]
    public void Controls_look_different_with_the_keyboard_focus_whatever_their_state_is()
    {
        var page = _screen.Canvas.Column();
        RowPart row = page.Row<Button>(), chosen = page.Row<Button>();
        chosen.Chosen = true;
        var segments = page.Segments(0, "World", "Alliance");
        SceneObject[] controls =
        [
            row.SceneObject, chosen.SceneObject, segments.Choices[0].SceneObject, segments.Choices[1].SceneObject,
            page.Toggle("Sound").SceneObject, page.Toggle("Music", on: true).SceneObject,
            page.Check("All").SceneObject, page.Check("None", on: true).SceneObject,
            page.Menu(("Copy", null)).GetInChildren<MenuLinePart>()!.SceneObject,
        ];
        _screen.Rig.Step(1);
        // Nine controls in two unfocused states make 18 comparisons, each against the focused
        // normal state. A highlighted control must differ too, since the mouse may rest on one
        // control while another has the focus.
        foreach (var control in controls)
            foreach (var state in new[] { ControlState.Normal, ControlState.Highlighted })
                Assert.NotEqual(Shown(control, state, focused: false), Shown(control, ControlState.Normal, focused: true));

        static IEnumerable<Look?> Shown(SceneObject control, ControlState state, bool focused)
        {
            control.Get<IControlLook>()!.Show(state, focused, instant: true);
            List<Plate> plates = [];
            control.GetAllInChildren(plates);
            // The looks are copied into a list at once, because the next call changes the same
            // plates before the two results are compared.
            return [.. plates.Select(plate => plate.Look)];
        }
    }
}
