namespace Tarvenor.Core;

/// <summary>The one instance of a class that everybody may use, made when it is first asked for.</summary>
public class Singleton<T> where T : class, new()
{
    static T? s_instance;

    public static T Instance => s_instance ??= new();
}
