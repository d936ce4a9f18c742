/*
 * Keeps the latest event lines in a queue and rewrites the whole label on each new one; In builds
 * the label first, because Tell writes to it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Controls;

/// <summary>Logs the events of controls, the newest first.</summary>
sealed class Journal : Component
{
    const int Lines = 12;

    [Authored] public Text Label;
    readonly Queue<string> _lines = new();

    public void Tell(string line)
    {
        // The oldest line is at the front, so the thirteenth pushes out the first, and the
        // reversed order shows the newest on top.
        _lines.Enqueue(line);
        if (_lines.Count > Lines) _lines.Dequeue();
        Label.Value = string.Join('\n', _lines.Reverse());
    }

    public static Journal In(SceneObject column)
    {
        column.Section("What they tell");
        var label = column.Lines("", Theme.Small, Lines);
        return column.Add<Journal>(j => j.Label = label);
    }
}
