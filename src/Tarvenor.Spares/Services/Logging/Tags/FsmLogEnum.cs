namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tag for users of the state machine.</summary>
[LoggerTag]
public enum FsmLogEnum
{
    StateMachine_StateMachine = 0,
}
