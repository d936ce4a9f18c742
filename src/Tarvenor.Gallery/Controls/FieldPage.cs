/*
 * Shows text fields that differ in one rule each, such as content type, length limit, validator or
 * several lines. The local Add creates a field, lets the callback set it up and only then
 * subscribes to its events, so the starting texts do not reach the journal.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

[SceneBuilder("Gallery.Fields")]
sealed class FieldPage() : ControlPage("Text fields")
{
    const float NoteHeight = 176;

    protected override void Fill(SceneObject left, SceneObject right, Journal journal)
    {
        Add(left, "Anything", f => f.Text = "A text that is too long for its field, and so it slides below the cursor");
        Add(left, "Number", f => (f.ContentType, f.Text) = (ContentType.IntegerNumber, "1200"));
        Add(left, "Password", f => (f.ContentType, f.Text) = (ContentType.Password, "secret"));
        Add(left, "Twelve letters", f => f.CharacterLimit = 12);
        // Gets one character at a time: typing a, 1, b gives 'A', '\0' and 'B', where '\0' stands
        // for no character.
        Add(left, "Capitals only", f => f.Validator = static (_, _, c) => char.IsLetter(c) ? char.ToUpperInvariant(c) : '\0');
        Add(left, "Closed", f => (f.Text, f.Interactable) = ("Nobody writes here", false));

        Add(right, "Several lines", f =>
        {
            f.MultiLine = true;
            f.SceneObject.Sized(height: NoteHeight);
            // The label's parent has a height of its own and has to grow along with the field,
            // less one gap.
            f.Label!.Transform.Parent!.SceneObject.Sized(height: NoteHeight - Theme.Gap);
            f.Label.Align = Align.UpperLeft;
            f.Text = "First line\nSecond line";
        });

        void Add(SceneObject column, string name, Action<InputField> set)
        {
            column.Section(name);
            var field = column.Input(name);
            set(field);
            // The journal puts each entry on its own line, so a line break inside the text would
            // split the entry.
            field.Changed += text => journal.Tell($"{name}: {text.Replace('\n', '/')}");
            field.Submitted += _ => journal.Tell($"{name}: Enter");
            field.Ended += _ => journal.Tell($"{name}: {(field.Cancelled ? "given up" : "done")}");
        }
    }
}
