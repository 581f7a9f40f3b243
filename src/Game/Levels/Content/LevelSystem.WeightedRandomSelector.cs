namespace MainGame;

public sealed partial class LevelSystem
{
    /// <summary>Draws letters, each as likely as its weight says. Letters can be taken out between draws.</summary>
    private sealed class WeightedRandomSelector(OrderedDictionary<string, float> weights, Random random)
    {
        /// <summary>Null when no letter is left.</summary>
        public string? Next()
        {
            if (weights.Count == 0) return null;
            var draw = random.NextSingle() * weights.Values.Sum();
            foreach (var (letter, weight) in weights)
                if ((draw -= weight) < 0) return letter;
            return weights.GetAt(weights.Count - 1).Key;
        }

        public void Remove(string letter) => weights.Remove(letter);
    }
}
