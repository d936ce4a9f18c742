namespace Tarvenor.Engine;

/// <summary>A state machine of clips and transitions. Created in code and shared by animators. The first state is the default.</summary>
public sealed class AnimatorController : EngineObject
{
    internal readonly List<AnimatorState> States = [];
    internal readonly List<AnimatorWay> Ways = [];
    readonly HashSet<int> _parameters = [];

    public AnimatorController(string name) => Name = name;

    public AnimatorController Add(string state, AnimationClip? clip = null, float speed = 1, params Func<StateBehaviour>[] behaviours)
    {
        States.Add(new(Animator.Hash(state), clip, speed, behaviours));
        return this;
    }

    /// <summary>Adds a transition that starts as soon as all conditions are met.</summary>
    public AnimatorController Go(string from, string to, params When[] conditions) => Go(from, to, 0, conditions);
    public AnimatorController Go(string from, string to, float fadeSeconds, params When[] conditions) =>
        Add(new(Id(from), Id(to), AtEnd: false, fadeSeconds, conditions));

    /// <summary>Adds a transition that starts at the end of the state's clip, or at once if the state has no clip.</summary>
    public AnimatorController GoAtEnd(string from, string to, float fadeSeconds = 0, params When[] conditions) =>
        Add(new(Id(from), Id(to), AtEnd: true, fadeSeconds, conditions));

    /// <summary>Adds a transition from any state, including the target itself.</summary>
    public AnimatorController GoFromAny(string to, params When[] conditions) =>
        Add(new(null, Id(to), AtEnd: false, 0, conditions));

    internal bool Uses(int parameter) => _parameters.Contains(parameter);

    internal AnimatorState? Find(int id)
    {
        foreach (var state in States)
            if (state.Id == id) return state;
        return null;
    }

    AnimatorController Add(AnimatorWay way)
    {
        Ways.Add(way);
        foreach (var condition in way.Conditions) _parameters.Add(condition.Parameter);
        return this;
    }

    int Id(string state) => Find(Animator.Hash(state))?.Id ?? throw new ArgumentException($"{Name} has no state \"{state}\"");
}
