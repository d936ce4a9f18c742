namespace Tarvenor.Engine;

/// <summary>The control that a click would reach, with hashes of the click's effect.</summary>
/// <param name="Subject">Includes the digits in captions, which change while a price or a countdown is running.</param>
readonly record struct ClickTarget(SceneObject? Control, int Meaning, int Subject)
{
    static readonly List<Text> s_captions = [];

    public bool IsClickedInARow => Control.OrNone()?.Get<IClickedInARow>() != null;

    /// <param name="over">The front-most object below the pointer.</param>
    public static ClickTarget Below(SceneObject? over)
    {
        var control = Messages.Find<IPointerClick>(over) ?? Messages.Find<IPointerDown>(over) ?? Messages.Find<IDrag>(over);
        if (control?.Get<IClickedInARow>() != null) return new(control, 0, 0);
        HashCode meaning = new(), subject = new();
        for (var t = control?.Transform; t != null; t = t.Parent)
            for (int i = 0; i < t.SceneObject.Count; i++)
            {
                if (t.SceneObject.Components[i] is IClickMeaning part)
                {
                    meaning.Add(part.ClickMeaning);
                    subject.Add(part.ClickSubject);
                }
                if (t.SceneObject.Components[i] is Button button) AddCaptions(button, ref meaning, ref subject);
            }
        return new(control, meaning.ToHashCode(), subject.ToHashCode());
    }

    /// <summary>Whether a click does the same, perhaps to something else: the next row of a list may have moved up.</summary>
    public bool DoesTheSameAs(ClickTarget other) => Control.OrNone()?.Name == other.Control.OrNone()?.Name && Meaning == other.Meaning;

    static void AddCaptions(Button button, ref HashCode meaning, ref HashCode subject)
    {
        s_captions.Clear();
        button.GetAllInChildren(s_captions);
        foreach (var caption in s_captions)
            foreach (char c in caption.Value)
                if (char.IsDigit(c)) subject.Add(c);
                else meaning.Add(c);
        s_captions.Clear();
    }
}
