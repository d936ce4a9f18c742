namespace Tarvenor.Engine;

/// The control that a click would reach, with hashes of the click's effect.
/// <param name="Numbers">Of the digits in captions, which change while a price or a countdown is running.</param>
readonly record struct ClickTarget(SceneObject? Control, int Meaning, int Numbers)
{
    static readonly List<Text> s_captions = [];

    /// <param name="over">The front-most object below the pointer.</param>
    public static ClickTarget Below(SceneObject? over)
    {
        var control = Messages.Find<IPointerClick>(over) ?? Messages.Find<IPointerDown>(over) ?? Messages.Find<IDrag>(over);
        if (control?.Get<IClickedInARow>() != null) return new(control, 0, 0);
        HashCode meaning = new(), numbers = new();
        for (var t = control?.Transform; t != null; t = t.Parent)
            for (int i = 0; i < t.SceneObject.Count; i++)
            {
                if (t.SceneObject.Components[i] is IClickMeaning part) meaning.Add(part.ClickMeaning);
                if (t.SceneObject.Components[i] is Button button) AddCaptions(button, ref meaning, ref numbers);
            }
        return new(control, meaning.ToHashCode(), numbers.ToHashCode());
    }

    /// Whether the control still does the same, perhaps with another number.
    public bool DoesTheSameAs(ClickTarget other) => Control == other.Control && Meaning == other.Meaning;

    static void AddCaptions(Button button, ref HashCode meaning, ref HashCode numbers)
    {
        s_captions.Clear();
        button.GetAllInChildren(s_captions);
        foreach (var caption in s_captions)
            foreach (char c in caption.Value)
                if (char.IsDigit(c)) numbers.Add(c);
                else meaning.Add(c);
        s_captions.Clear();
    }
}
