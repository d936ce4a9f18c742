namespace Tarvenor.Engine;

/// <summary>The settings of an animator controller, which has no file.
/// They list the states, which play baked poses from the same bundle, and their triggers.</summary>
public sealed record AnimatorSettings
{
    /// <summary>The path from the animator's object to the `SkinnedRenderer`.</summary>
    public string Skin { get; init; } = "";
    /// <summary>The first state is the default.</summary>
    public List<AnimatorStateSettings> States { get; init; } = [];

    internal AnimatorController Make(string name, AssetBundle bundle)
    {
        var controller = new AnimatorController(name);
        foreach (var state in States)
        {
            var poses = bundle.Load<PoseClip>(state.Poses) ?? throw new InvalidDataException($"{name} needs {state.Poses}, which {bundle.Name} does not hold");
            controller.Add(state.Name, poses.ToAnimation(state.Name, Skin, loop: state.Next == null), state.Speed);
        }
        foreach (var state in States)
        {
            controller.GoFromAny(state.Name, When.Trigger(state.Name));
            if (state.Next != null) controller.GoAtEnd(state.Name, state.Next);
        }
        return controller;
    }
}

/// <summary>A state. A trigger of the same name enters it from any other state.</summary>
/// <param name="Poses">The path of the pose clip.</param>
/// <param name="Next">The state after the end of the clip. Without one, the clip loops.</param>
public sealed record AnimatorStateSettings(string Name, string Poses, float Speed = 1, string? Next = null)
{
    public AnimatorStateSettings() : this("", "") { }
}
