/*
 * Shows a button of each kind on the left, and on the right the states that toggles can switch:
 * usable, busy, and inside a group. The local `Add` creates the buttons and reports their clicks
 * to the journal, so a button that does not answer leaves no entry.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

[SceneBuilder("Gallery.Buttons")]
sealed class ButtonPage() : ControlPage("Buttons")
{
    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        left.Section("Press");
        foreach (var kind in Enum.GetValues<ButtonKind>()) Add(left, kind, kind.ToString());

        right.Section("States");
        var train = Add(right, ButtonKind.Green, "Train");
        right.Toggle("It can be used", on: true).Changed += on => train.Control.Interactable = on;
        right.Toggle("It is being worked on").Changed += on => train.Busy = on;
        var group = right.Column(name: "Group");
        var gate = group.Add<CanvasGroup>();
        Add(group, ButtonKind.DarkBlue, "In a group");
        group.Toggle("So is this one");
        // This toggle is added to `right` and not to `group`, so it stays outside what it switches
        // off.
        right.Toggle("The group answers", on: true).Changed += on => gate.Interactable = on;

        ButtonPart Add(SceneObject column, ButtonKind kind, string caption)
        {
            var part = column.Button(kind, caption);
            ((Button)part.Control).Clicked += () => journal.Tell($"{caption} was pressed");
            // The part is returned so that the toggles can change its state later.
            return part;
        }
    }
}
