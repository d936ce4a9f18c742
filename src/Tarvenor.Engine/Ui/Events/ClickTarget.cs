namespace Tarvenor.Engine;

/// The control that a click would reach, with a hash of the click's effect.
readonly record struct ClickTarget(SceneObject? Control, int Meaning)
{
    /// <param name="over">The front-most object below the pointer.</param>
    public static ClickTarget Below(SceneObject? over)
    {
        var control = Messages.Find<IPointerClick>(over) ?? Messages.Find<IPointerDown>(over) ?? Messages.Find<IDrag>(over);
        var meaning = new HashCode();
        for (var t = control?.Transform; t != null; t = t.Parent)
            for (int i = 0; i < t.SceneObject.Count; i++)
                if (t.SceneObject.Components[i] is IClickMeaning part) meaning.Add(part.ClickMeaning);
        return new(control, meaning.ToHashCode());
    }
}
