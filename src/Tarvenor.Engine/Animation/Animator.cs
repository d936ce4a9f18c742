namespace Tarvenor.Engine;

/// <summary>Plays an animator controller on the object tree below its own object.</summary>
public sealed class Animator : Component
{
    /// <summary>The maximum number of states per frame that may be left immediately, so that a cycle of them cannot block the frame.</summary>
    const int MOST_STEPS = 8;

    static readonly Dictionary<int, string> s_names = [];
    static readonly HashSet<int> s_reported = [];

    readonly Dictionary<int, float> _parameters = [];
    readonly Dictionary<AnimatorState, StateBehaviour[]> _behaviours = [];
    readonly Dictionary<AnimatorState, Playback> _playbacks = [];
    [Authored] AnimatorController? _controller;
    AnimatorState? _state;
    Playback? _playback;

    static Animator() => Statics.OnReset(s_reported.Clear);

    /// <summary>Null if the animator plays nothing.</summary>
    public AnimatorController? Controller
    {
        get => _controller;
        set
        {
            if (_controller == value) return;
            _controller = value;
            Rebind();
        }
    }
    /// <summary>Multiplies the speeds of all states.</summary>
    [field: Authored] public float Speed { get; set; } = 1;
    public bool IsInitialized => _state != null;
    /// <summary>The id of the current state; 0 before the first one.</summary>
    public int CurrentState => _state?.Id ?? 0;
    public IReadOnlyList<AnimationClip> Clips => _controller == null ? [] : [.. _controller.States.Select(s => s.Clip).OfType<AnimationClip>().Distinct()];

    /// <summary>Returns the hash of a name, which is the same in each run.</summary>
    public static int Hash(string name)
    {
        uint hash = 2166136261;
        foreach (char c in name) hash = (hash ^ c) * 16777619;
        lock (s_names) s_names[(int)hash] = name;
        return (int)hash;
    }

    public void SetTrigger(int id) => Set(id, 1);
    public void ResetTrigger(int id) => Set(id, 0);
    public void SetBool(int id, bool value) => Set(id, value ? 1 : 0);
    public void SetInt(int id, int value) => Set(id, value);
    public void SetFloat(int id, float value) => Set(id, value);

    /// <summary>Enters the state at once. Its values are applied in the next animation step. The only layer is 0.</summary>
    public void Play(int state, int layer = 0, float normalizedTime = 0)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(layer, 0);
        if (Known(state) is { } found) Enter(found, normalizedTime, 0);
    }
    public void CrossFade(int state, float seconds)
    {
        if (Known(state) is { } found) Enter(found, 0, seconds);
    }

    /// <summary>Pauses at the current position until `Play` is called or a transition starts.</summary>
    public void StopPlayback() => _playback = null;

    /// <summary>Searches for the animated objects again after the tree has changed, and restarts with the default state.</summary>
    public void Rebind()
    {
        _playbacks.Clear();
        _behaviours.Clear();
        _state = null;
        _playback = null;
        if (IsActiveAndEnabled) Start();
    }

    /// <summary>Adds the state behaviours to the list, even if the object is inactive.</summary>
    public void Behaviours<T>(List<T> into)
    {
        if (_controller == null) return;
        foreach (var state in _controller.States)
            foreach (var behaviour in BehavioursOf(state))
                if (behaviour is T wanted) into.Add(wanted);
    }

    internal override void Attach()
    {
        Animations.Add(this);
        if (_state == null) Start();
    }

    /// <summary>Resets to the default state when the object is switched off. Disabling only the component, or sleep, keeps the current state.</summary>
    internal override void Detach()
    {
        Animations.Remove(this);
        if (!SceneObject.ActiveInHierarchy && !SceneObject.IsAsleep) End();
    }

    internal override void Halt()
    {
        End();
        base.Halt();
    }

    void End()
    {
        _state = null;
        _playback = null;
    }

    internal void Advance()
    {
        if (_state == null) return;
        for (int step = 0; step < MOST_STEPS && NextWay() is { } way; step++)
        {
            foreach (var condition in way.Conditions)
                if (condition.IsTrigger) _parameters[condition.Parameter] = 0;
            Enter(_controller!.Find(way.To)!, 0, way.FadeSeconds);
            if (_state == null) return;     // a state behaviour has deactivated the object
        }
        _playback?.Advance(Time.Delta * Speed * _state.Speed);
    }

    void Start()
    {
        if (_controller is { States.Count: > 0 }) Enter(_controller.States[0], 0, 0);
    }

    void Enter(AnimatorState state, float normalizedTime, float fadeSeconds)
    {
        if (_state != null) Tell(_state, entered: false);
        var before = _playback;
        _state = state;
        _playback = state.Clip == null ? null : PlaybackOf(state, state.Clip);
        _playback?.Start(normalizedTime * state.Clip!.Length, fadeSeconds, before);
        Tell(state, entered: true);
    }

    bool IsAtEnd => _state!.Clip == null || _playback is { AtEnd: true };

    AnimatorWay? NextWay()
    {
        foreach (var way in _controller!.Ways)
        {
            if (way.From != null && way.From != _state!.Id || way.AtEnd && !IsAtEnd) continue;
            if (Holds(way)) return way;
        }
        return null;
    }

    bool Holds(AnimatorWay way)
    {
        foreach (var condition in way.Conditions)
            if (!condition.Holds(_parameters.GetValueOrDefault(condition.Parameter))) return false;
        return way.AtEnd || way.Conditions.Length > 0;
    }

    void Tell(AnimatorState state, bool entered)
    {
        foreach (var behaviour in BehavioursOf(state))
        {
            try
            {
                if (entered) behaviour.OnEnter(this, state.Clip?.Length ?? 0);
                else behaviour.OnExit(this);
            }
            catch (Exception e)
            {
                EngineLog.Report(e, this);
            }
        }
    }

    StateBehaviour[] BehavioursOf(AnimatorState state)
    {
        if (!_behaviours.TryGetValue(state, out var made)) _behaviours[state] = made = [.. state.Behaviours.Select(make => make())];
        return made;
    }

    Playback PlaybackOf(AnimatorState state, AnimationClip clip)
    {
        if (!_playbacks.TryGetValue(state, out var made)) _playbacks[state] = made = new(clip, SceneObject);
        return made;
    }

    void Set(int id, float value)
    {
        if (_controller?.Uses(id) == false) ReportUnknown(id);
        _parameters[id] = value;
    }

    AnimatorState? Known(int id)
    {
        var state = _controller?.Find(id);
        if (state == null && _controller != null) ReportUnknown(id);
        return state;
    }

    void ReportUnknown(int id)
    {
        if (s_reported.Add(id)) EngineLog.Write(LogLevel.Debug, this, "{0} knows nothing named \"{1}\"", _controller!.Name, s_names.GetValueOrDefault(id, "?"));
    }
}
