namespace Tarvenor.Frame.Services;

/// <summary>The promises of one service: one for each type of answer, shared by all requests and used again after each answer.</summary>
sealed class ServicePromises
{
    readonly Promise m_untyped = new();
    readonly Dictionary<Type, object> m_typed = [];

    public Promise Get() => m_untyped;

    public Promise<T> Get<T>()
    {
        if (m_typed.TryGetValue(typeof(T), out object? promise)) return (Promise<T>)promise;
        var made = new Promise<T>();
        m_typed[typeof(T)] = made;
        return made;
    }
}
