using System.Reflection;
using System.Reflection.Emit;
using Binder = Tarvenor.Injection.Binder;

namespace Tarvenor.Ui.Data;

/// Stands in for the providers of features that no player has anything of yet, and answers every question with "none":
/// 0, false, `Invalid`, an empty text, list or object, or null where the interface allows it. Asking allocates nothing.
/// Where "none" is something else (-1, say), the operation has a body in the interface, and that one holds.
public static class NoneProviders
{
    static readonly ModuleBuilder s_module =
        AssemblyBuilder.DefineDynamicAssembly(new("Tarvenor.NoneProviders"), AssemblyBuilderAccess.Run).DefineDynamicModule("Main");
    static readonly NullabilityInfoContext s_nullability = new();

    /// Binds `T` to a provider that answers "none".
    public static void None<T>(this Binder binder) where T : class => binder.Single(_ => Make<T>());

    public static T Make<T>() where T : class => (T)Activator.CreateInstance(Made<T>.Type, [Made<T>.Answers])!;

    /// A class for each interface, with what its operations return that is more than a cleared value.
    static class Made<T>
    {
        public static readonly object?[] Answers;
        public static readonly Type Type;

        static Made()
        {
            var answers = new List<object?>();
            Type = Write(typeof(T), answers);
            Answers = [.. answers];
        }
    }

    static Type Write(Type asked, List<object?> answers)
    {
        var type = s_module.DefineType($"{asked.Name}:{Guid.NewGuid()}", TypeAttributes.Public | TypeAttributes.Sealed, typeof(object), [asked]);
        var held = type.DefineField("_answers", typeof(object[]), FieldAttributes.Private | FieldAttributes.InitOnly);

        var make = type.DefineConstructor(MethodAttributes.Public, CallingConventions.Standard, [typeof(object[])]).GetILGenerator();
        make.Emit(OpCodes.Ldarg_0);
        make.Emit(OpCodes.Call, typeof(object).GetConstructor([])!);
        make.Emit(OpCodes.Ldarg_0);
        make.Emit(OpCodes.Ldarg_1);
        make.Emit(OpCodes.Stfld, held);
        make.Emit(OpCodes.Ret);

        foreach (var operation in asked.GetInterfaces().Append(asked).SelectMany(each => each.GetMethods()).Where(each => each.IsAbstract && !each.IsStatic))
            Write(type, held, operation, answers);
        return type.CreateType();
    }

    static void Write(TypeBuilder type, FieldInfo held, MethodInfo operation, List<object?> answers)
    {
        var parameters = operation.GetParameters();
        var method = type.DefineMethod($"{operation.DeclaringType}.{operation.Name}",
            MethodAttributes.Private | MethodAttributes.Virtual | MethodAttributes.Final,
            operation.ReturnType, [.. parameters.Select(each => each.ParameterType)]);
        var il = method.GetILGenerator();

        foreach (var parameter in parameters.Where(each => each.IsOut))
        {
            var (into, value) = ((short)(parameter.Position + 1), parameter.ParameterType.GetElementType()!);
            il.Emit(OpCodes.Ldarg, into);
            Load(value, parameter);
            il.Emit(OpCodes.Stobj, value);
        }
        if (operation.ReturnType != typeof(void)) Load(operation.ReturnType, operation.ReturnParameter);
        il.Emit(OpCodes.Ret);
        type.DefineMethodOverride(method, operation);

        void Load(Type value, ParameterInfo place)
        {
            if (value.IsEnum && NoneOf(value) is var none and not 0)
            {
                il.Emit(OpCodes.Ldc_I4, none);
                return;
            }
            if (value.IsValueType)
            {
                il.Emit(OpCodes.Ldloc, il.DeclareLocal(value));      // locals begin cleared
                return;
            }
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Ldfld, held);
            il.Emit(OpCodes.Ldc_I4, answers.Count);
            il.Emit(OpCodes.Ldelem_Ref);
            il.Emit(OpCodes.Castclass, value);
            answers.Add(s_nullability.Create(place).ReadState == NullabilityState.Nullable ? null : Empty(value));
        }
    }

    /// Some enumerations number their "invalid" -1.
    static int NoneOf(Type type) => (type.GetField("Invalid") ?? type.GetField("None"))?.GetRawConstantValue() is int value ? value : 0;

    static object? Empty(Type type)
    {
        if (type == typeof(string)) return "";
        if (type.IsArray) return Array.CreateInstance(type.GetElementType()!, 0);
        if (!type.IsAbstract) return type.GetConstructor([])?.Invoke(null);
        return Collections(type).FirstOrDefault(type.IsAssignableFrom) is { } fits ? Activator.CreateInstance(fits) : null;
    }

    /// What could stand behind an interface like `IReadOnlyList<T>` or `IDictionary<TKey, TValue>`.
    static IEnumerable<Type> Collections(Type type) => type.GenericTypeArguments switch
    {
        [var item] => [typeof(List<>).MakeGenericType(item), typeof(HashSet<>).MakeGenericType(item)],
        [var key, var value] => [typeof(Dictionary<,>).MakeGenericType(key, value)],
        _ => [],
    };
}
