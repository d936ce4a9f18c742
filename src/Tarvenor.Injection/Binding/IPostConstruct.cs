namespace Tarvenor.Injection;

/// Wants to be called once when all injected members are there.
public interface IPostConstruct
{
    void PostConstruct();
}
