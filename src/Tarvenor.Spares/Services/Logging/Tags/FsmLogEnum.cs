namespace Tarvenor.Services.Logging.Tags;

/// The log tag for users of the state machine.
[LoggerTag]
public enum FsmLogEnum
{
    StateMachine_StateMachine = 0,
}
