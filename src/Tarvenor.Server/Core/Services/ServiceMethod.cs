/*
 * Binds a service method once, at construction, to one reader per parameter, so that a signature
 * that cannot be served fails there and not during a request. Call then runs the readers and
 * invokes the method.
 */
using System.Reflection;
using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Core.Services;

/// <summary>A method of a service class, with the binding of its parameters.</summary>
sealed class ServiceMethod
{
    readonly object _service;
    readonly MethodInfo _method;
    readonly Func<ServiceCall, PushQueue, object?>[] _arguments;

    public ServiceMethod(object service, MethodInfo method)
    {
        (_service, _method) = (service, method);
        if (method.ReturnType != typeof(Answer)) throw new InvalidOperationException($"{Where} must return an answer");
        _arguments = [.. method.GetParameters().Select(Argument)];
    }

    string Where => $"{_method.DeclaringType!.Name}.{_method.Name}";

    public Answer Call(ServiceCall call, PushQueue push)
    {
        // The readers run first, so an unreadable body is refused before the method starts.
        // Without DoNotWrapExceptions a Refusal would arrive inside a TargetInvocationException.
        var answer = (Answer)_method.Invoke(_service, BindingFlags.DoNotWrapExceptions, null, [.. _arguments.Select(a => a(call, push))], null)!;
        Readable.Check(answer.Message);
        return answer;
    }

    Func<ServiceCall, PushQueue, object?> Argument(ParameterInfo parameter)
    {
        var type = parameter.ParameterType;
        if (type == typeof(PushQueue)) return static (_, push) => push;
        if (type == typeof(ServiceCall)) return static (call, _) => call;
        // The name decides, so renaming `player` changes the source: any other long comes from the
        // body, where 08 96 01 gives 150.
        if (type == typeof(long)) return parameter.Name == "player" ? static (call, _) => call.Player : static (call, _) => call.ReadNumber();
        if (type.IsSubclassOf(typeof(WireMessage))) return (call, _) => call.ReadMessage(type);
        throw new InvalidOperationException($"{Where} asks for {parameter.Name}, which no request has");
    }
}
