namespace Tarvenor.Injection;

/// <summary>Implemented by classes that need a call once all their injected members are set.</summary>
public interface IPostConstruct
{
    void PostConstruct();
}
