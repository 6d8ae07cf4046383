using System.Numerics;

namespace Game;

/// <summary>Keeps the nearest of the things that it is offered, measured along the ground; of equally near ones the first.</summary>
struct Nearest<T>(Vector3 from, float reach = float.PositiveInfinity) where T : class
{
    float _least = reach * reach;

    public T? Best { get; private set; }

    public bool Offer(T candidate, Vector3 at)
    {
        float distance = ((at - from) with { Y = 0 }).LengthSquared();
        if (distance >= _least) return false;
        (Best, _least) = (candidate, distance);
        return true;
    }
}
