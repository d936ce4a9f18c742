namespace Tarvenor.Injection;

/// Implemented by classes that need a call once all their injected members are set.
public interface IPostConstruct
{
    void PostConstruct();
}
